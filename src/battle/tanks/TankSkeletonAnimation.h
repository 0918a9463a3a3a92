#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// What the body of a tank can do.
NAMED_ENUM(AnimationType, int, None = 0, TankDeath = 1, TankIdle = 2, TankMove = 3, TankShot = 4,
           TankStop = 5, PreDeath = 6, Aim = 7, TankStopBack = 8)

/// Moves the body of a tank in battle: plays its animations, and points the barrel that it shows.
class TankSkeletonAnimation : public Component {
    FIELDS(TankSkeletonAnimation, Component)

public:
    /// What is played once leads back to idling.
    void EnableAnimation(bool isLoop, AnimationType type);

    /// Points the barrel that is seen: degrees from the level of the tank, up to 90 and down to -90.
    void SetRotateBarrelBone(float degrees) { _rotateBarrelBone = degrees; }
    void SetStartBarrelAngle(float degrees) { SetRotateBarrelBone(degrees); }

    /// Another tank altogether, in the same pose.
    void SetSkeletonDataAsset(const std::string& skeleton);

    void OnCreate() override;
    void OnFrame() override;

private:
    Skeleton& GetSkeleton() const;

    float _rotateBarrelBone = 0;
};

}
