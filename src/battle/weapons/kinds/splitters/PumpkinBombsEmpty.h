#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A small pumpkin: bursts and digs when a rule sets it off.
class PumpkinBombsEmpty : public WeaponGeneral {
    FIELDS(PumpkinBombsEmpty, WeaponGeneral)

public:
    PumpkinBombsEmpty() { actionType = WeaponActionType::Explosion; }

    void ExplosionActions() override;
};

}
