#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// A projectile that flies straight until the ground below it gets lower. From there on it flies in an arc.
class Horizon : public WeaponGeneralCollision {
    FIELDS(Horizon, WeaponGeneralCollision)

public:
    void StartMovingAction() override;
    void UpdateWeapon(float deltaTime) override;

private:
    float _startTerrainHeight = 0;
};

}
