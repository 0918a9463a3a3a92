#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// Flies level as long as the ground below it does not fall away. Then it looks down, and falls too.
class Horizon : public WeaponGeneralCollision {
    FIELDS(Horizon, WeaponGeneralCollision)

public:
    void StartMovingAction() override;
    void UpdateWeapon(float deltaTime) override;

private:
    float _startTerrainHeight = 0;
};

}
