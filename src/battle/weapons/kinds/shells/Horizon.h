#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// Flies level as long as the ground below it does not fall away. Then it looks down, and falls too.
class Horizon : public WeaponGeneralCollision {
    FIELDS(Horizon, WeaponGeneralCollision, lowerGround)

public:
    float lowerGround = 20;  ///< So much lower than below the muzzle is an abyss.

    void StartMovingAction() override;
    void UpdateWeapon(float deltaTime) override;

private:
    float _startHeight = 0;  // Of the ground.
};

}
