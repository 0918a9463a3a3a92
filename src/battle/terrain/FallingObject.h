#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class TweenPosition;

/// What a FallingObject does when the ground below it is dug away.
NAMED_ENUM(BackgroundObjectType, int, None = 0, Falling = 1, Destroying = 2)

/// Lets a plant, a rock or a tombstone sink when the ground below it is dug away. The object stays upright.
class FallingObject : public Component {
    FIELDS(FallingObject, Component, objectType, checkingPositions, fallingSpeed, isOnAverageDistance)

public:
    BackgroundObjectType objectType = BackgroundObjectType::Falling;  ///< Never read: all objects fall.
    /// The points at which the object stands on the ground.
    std::vector<Ref<SceneObject>> checkingPositions;
    float fallingSpeed = 1500;
    /// If true, the object sinks until its checkingPositions are on average as high as the ground. If false,
    /// it sinks until none of them is above the ground.
    bool isOnAverageDistance = false;

    /// Returns the height above the surface of a point in the world.
    static float DistanceForTerrain(const Vec3& point);

    void OnCreate() override;
    void OnStep() override;

private:
    Vec3 FindPosition() const;
    void CheckFall();
    void FallDown(const Vec3& target);

    Ref<TweenPosition> _tweenPosition;

    // Version of the surface, and latest change of the object's position, at the previous CheckFall.
    std::pair<int, unsigned long long> _checkedState;
};

}
