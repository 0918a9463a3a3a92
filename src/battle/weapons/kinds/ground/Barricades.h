#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Bursts, and something stays that makes driving hard.
class Barricades : public WeaponGeneral {
    FIELDS(Barricades, WeaponGeneral)

public:
    Barricades() { actionType = WeaponActionType::Explosion; }

    void ExplosionActions() override;
};

}
