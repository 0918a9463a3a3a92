#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A projectile that sticks where it lands and explodes after a random time.
class Needler : public WeaponGeneral {
    FIELDS(Needler, WeaponGeneral, explosionStartDelay, explosionEndDelay)

public:
    Needler() { actionType = WeaponActionType::Physic; }

    float explosionStartDelay = 0.5f;
    float explosionEndDelay = 1;

    void PhysicActivity() override;
};

}
