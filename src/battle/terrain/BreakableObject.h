#pragma once

#include "battle/terrain/DestructibleObject.h"

namespace GameFlow {

/// A prop that falls to pieces. Its template contains the pieces, which are switched off.
class BreakableObject : public DestructibleObject {
    FIELDS(BreakableObject, DestructibleObject, breakingSpeed, breakingProbability, breakingCoefficient,
           oneObjectSprite, segments, startSegmentsSpeed, startSegmentsAngle)

public:
    float breakingSpeed = 1500;        ///< A tank that drives faster than this may break the prop.
    float breakingProbability = 20;    ///< Percent of the collisions with fast tanks that break the prop.
    float breakingCoefficient = 14;    ///< Force on the prop's pieces for each unit of startSegmentsSpeed.
    Ref<SceneObject> oneObjectSprite;  ///< The whole prop, which is visible until it breaks.
    std::vector<Ref<SceneObject>> segments;
    // Speed and direction of the pieces after an explosion. After a collision, those of the tank count.
    float startSegmentsSpeed = 1;
    float startSegmentsAngle = 90;

    void DestroyObject() override;
    void OnFrame() override;

protected:
    void StartCollision(const Tank& tank) override;

private:
    void SpawnSegments();
};

}
