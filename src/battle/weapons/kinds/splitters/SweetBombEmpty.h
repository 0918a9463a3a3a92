#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A sweet. Each bursts a little larger than the one before.
class SweetBombEmpty : public WeaponGeneral {
    FIELDS(SweetBombEmpty, WeaponGeneral, explosionSizeDecreaseCoeff)

public:
    SweetBombEmpty() { actionType = WeaponActionType::Explosion; }

    float explosionSizeDecreaseCoeff = 10;  ///< The sweet of this number looks as large as it is.

    void ExplosionActions() override;
};

}
