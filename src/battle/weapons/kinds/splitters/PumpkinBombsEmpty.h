#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A small pumpkin that explodes and digs a crater when an activation rule applies.
class PumpkinBombsEmpty : public WeaponGeneral {
    FIELDS(PumpkinBombsEmpty, WeaponGeneral)

public:
    PumpkinBombsEmpty() { actionType = WeaponActionType::Explosion; }

    void ExplosionActions() override;
};

}
