#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A piece of a SweetBomb. Each next piece has a larger explosion effect.
class SweetBombEmpty : public WeaponGeneral {
    FIELDS(SweetBombEmpty, WeaponGeneral, explosionSizeDecreaseCoeff)

public:
    SweetBombEmpty() { actionType = WeaponActionType::Explosion; }

    float explosionSizeDecreaseCoeff = 10;  ///< The piece with this number has an effect of normal size.

    void ExplosionActions() override;
};

}
