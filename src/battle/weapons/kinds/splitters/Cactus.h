#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// A projectile that splits just before it hits something, or at some height above the ground.
class Cactus : public WeaponGeneralCollision {
    FIELDS(Cactus, WeaponGeneralCollision, activateDistanceOnFlyingTrajectory, checkHieghtActivationDelay,
           activationHieght)

public:
    float activateDistanceOnFlyingTrajectory = 250;
    /// Time of flight, in units of 0.4 seconds, after which the projectile also splits if something is less
    /// than activationHieght below it. Before that, the projectile is still near the ground where it started.
    float checkHieghtActivationDelay = 1;
    float activationHieght = 1000;

    void StartMovingAction() override;
    void UpdateWeapon(float deltaTime) override;

private:
    bool _isNeedCheckHeight = false;
};

}
