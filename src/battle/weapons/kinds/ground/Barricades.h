#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A projectile that explodes and leaves something on the ground that hinders tanks, such as ice.
class Barricades : public WeaponGeneral {
    FIELDS(Barricades, WeaponGeneral)

public:
    Barricades() { actionType = WeaponActionType::Explosion; }

    void ExplosionActions() override;
};

}
