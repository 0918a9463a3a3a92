#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// A projectile that splits just before it hits something, or at some height above the ground.
class Cactus : public WeaponGeneralCollision {
    FIELDS(Cactus, WeaponGeneralCollision, activateDistanceOnFlyingTrajectory, checkHieghtActivationDelay,
           activationHieght)

public:
    float activateDistanceOnFlyingTrajectory = 250;
    /// The height above the ground counts only after 0.4 times this number of seconds. At the start the
    /// projectile is near the ground, too.
    float checkHieghtActivationDelay = 1;
    float activationHieght = 1000;

    void StartMovingAction() override;
    void UpdateWeapon(float deltaTime) override;

private:
    bool _isNeedCheckHeight = false;
};

}
