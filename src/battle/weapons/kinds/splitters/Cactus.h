#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// Opens just before it touches anything, or at some height above the ground.
class Cactus : public WeaponGeneralCollision {
    FIELDS(Cactus, WeaponGeneralCollision, activateDistanceOnFlyingTrajectory, checkHieghtActivationDelay,
           activationHieght)

public:
    float activateDistanceOnFlyingTrajectory = 250;
    float checkHieghtActivationDelay = 1;  ///< Multiplied by 0.4: the muzzle is close to the ground too.
    float activationHieght = 1000;

    void StartMovingAction() override;
    void UpdateWeapon(float deltaTime) override;

private:
    bool _isNeedCheckHeight = false;
};

}
