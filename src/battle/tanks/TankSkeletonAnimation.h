#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

NAMED_ENUM(AnimationType, int, None = 0, TankDeath = 1, TankIdle = 2, TankMove = 3, TankShot = 4,
           TankStop = 5, PreDeath = 6, Aim = 7, TankStopBack = 8)

/// Plays the animations of a tank's body in battle, and points the visible barrel.
class TankSkeletonAnimation : public Component {
    FIELDS(TankSkeletonAnimation, Component)

public:
    /// Plays an animation. If it isn't a loop, the idle animation follows, except after death.
    void EnableAnimation(bool isLoop, AnimationType type);

    /// Points the visible barrel. The angle in degrees is 0 level with the tank, 90 up and -90 down.
    void SetRotateBarrelBone(float degrees) { _rotateBarrelBone = degrees; }
    void SetStartBarrelAngle(float degrees) { SetRotateBarrelBone(degrees); }

    /// Not called. Replaces the tank's animated figure, which keeps its pose.
    void SetSkeletonDataAsset(const std::string& skeleton);

    void OnCreate() override;
    void OnFrame() override;

private:
    Skeleton& GetSkeleton() const;

    float _rotateBarrelBone = 0;
};

}
