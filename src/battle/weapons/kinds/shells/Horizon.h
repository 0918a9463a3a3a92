#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// A projectile that flies straight until the ground below is lower than at its start, and then in an arc.
class Horizon : public WeaponGeneralCollision {
    FIELDS(Horizon, WeaponGeneralCollision)

public:
    void StartMovingAction() override;
    void UpdateWeapon(float deltaTime) override;

private:
    float _startTerrainHeight = 0;
};

}
