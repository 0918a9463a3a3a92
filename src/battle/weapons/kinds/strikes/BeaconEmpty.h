#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A leaf: sails to one side, turns, sails to the other, always a little lower.
class BeaconEmpty : public WeaponGeneral {
    FIELDS(BeaconEmpty, WeaponGeneral, clampDistance, secondLevelClampDistance)

public:
    float clampDistance = 1000;  ///< Between its turns.
    float secondLevelClampDistance = 1400;

    void WeaponLevelActivity() override;
    void UpdateWeapon(float deltaTime) override;
    void CollisionActivity(const CollisionInfo& collision) override;
};

}
