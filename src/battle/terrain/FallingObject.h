#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class TweenPosition;

/// What happens to a plant, a rock or a tombstone when the ground below it is dug away.
NAMED_ENUM(BackgroundObjectType, int, None = 0, Falling = 1, Destroying = 2)

/// Lets a plant, a rock or a tombstone sink when the ground below it is dug away. The object stays upright.
class FallingObject : public Component {
    FIELDS(FallingObject, Component, objectType, checkingPositions, fallingSpeed, isOnAverageDistance)

public:
    BackgroundObjectType objectType = BackgroundObjectType::Falling;  ///< Not used: all objects fall.
    /// The points at which the object stands on the ground.
    std::vector<Ref<SceneObject>> checkingPositions;
    float fallingSpeed = 1500;
    /// If true, some of the checkingPositions may stay above the ground. If false, the object sinks until all
    /// of them are on or in the ground.
    bool isOnAverageDistance = false;

    /// Returns the height of a point above the surface. The point is in the world.
    static float DistanceForTerrain(const Vec3& point);

    void OnCreate() override;
    void OnStep() override;

private:
    Vec3 FindPosition() const;
    void CheckFall();
    void FallDown(const Vec3& target);

    Ref<TweenPosition> _tweenPosition;

    // What the previous CheckFall has found: the version of the ground's surface, and the latest change of
    // the object's position.
    std::pair<int, unsigned long long> _checkedState;
};

}
