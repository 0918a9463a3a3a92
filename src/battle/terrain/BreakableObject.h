#pragma once

#include "battle/terrain/DestructibleObject.h"

namespace GameFlow {

/// A prop that falls to pieces. The pieces lie in its template, switched off.
class BreakableObject : public DestructibleObject {
    FIELDS(BreakableObject, DestructibleObject, breakingSpeed, breakingProbability, breakingCoefficient,
           oneObjectSprite, segments, startSegmentsSpeed, startSegmentsAngle)

public:
    float breakingSpeed = 1500;        ///< From this speed of a tank on it may break,
    float breakingProbability = 20;    ///< in so many of a hundred cases.
    float breakingCoefficient = 14;    ///< Force on the pieces for each unit of speed.
    Ref<SceneObject> oneObjectSprite;  ///< What is seen as long as it is whole.
    std::vector<Ref<SceneObject>> segments;
    float startSegmentsSpeed = 1;   ///< Of the pieces after a blast,
    float startSegmentsAngle = 90;  ///< and where they fly.

    void DestroyObject() override;

protected:
    void StartCollision(const Tank& tank) override;

private:
    void SpawnSegments();
};

}
