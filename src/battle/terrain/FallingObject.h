#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class TweenPosition;

/// What becomes of something in the background when the ground gives way.
NAMED_ENUM(BackgroundObjectType, int, None = 0, Falling = 1, Destroying = 2)

/// Lets a plant, a rock or a tombstone sink with the ground below it, and stand upright.
class FallingObject : public Component {
    FIELDS(FallingObject, Component, objectType, checkingPositions, fallingSpeed, isOnAverageDistance)

public:
    BackgroundObjectType objectType = BackgroundObjectType::Falling;  ///< So far all of them fall.
    std::vector<Ref<SceneObject>> checkingPositions;  ///< The points of it that stand on the ground.
    float fallingSpeed = 1500;
    bool isOnAverageDistance = false;  ///< Otherwise no point may hang in the air.

    /// How high a place of the world lies above the surface.
    static float DistanceForTerrain(const Vec3& point);

    void OnCreate() override;
    void OnStep() override;

private:
    Vec3 FindPosition() const;
    void CheckFall();
    void FallDown(const Vec3& target);

    Ref<TweenPosition> _tweenPosition;

    // The version of the surface and the last change of the place, at the last CheckFall.
    std::pair<int, unsigned long long> _checkedState;
};

}
