#pragma once

#include "battle/weapons/base/WeaponDamage.h"

namespace GameFlow {

/// A blast that strikes every tank it reaches, for everybody to see.
class LightningDamage : public WeaponDamage {
    FIELDS(LightningDamage, WeaponDamage)

public:
    void Explode(bool isWithShake, bool isWithTaptic) override;
};

}
