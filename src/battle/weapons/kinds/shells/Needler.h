#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Sticks where it lands, and bursts a little later. Nobody knows when.
class Needler : public WeaponGeneral {
    FIELDS(Needler, WeaponGeneral, explosionStartDelay, explosionEndDelay)

public:
    Needler() { actionType = WeaponActionType::Physic; }

    float explosionStartDelay = 0.5f;
    float explosionEndDelay = 1;

    void PhysicActivity() override;
};

}
