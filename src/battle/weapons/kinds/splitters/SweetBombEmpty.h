#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A piece of a SweetBomb. Each further piece has a larger explosion effect.
class SweetBombEmpty : public WeaponGeneral {
    FIELDS(SweetBombEmpty, WeaponGeneral, explosionSizeDecreaseCoeff)

public:
    SweetBombEmpty() { actionType = WeaponActionType::Explosion; }

    /// The number of the piece whose explosion effect has its normal size.
    float explosionSizeDecreaseCoeff = 10;

    void ExplosionActions() override;
};

}
