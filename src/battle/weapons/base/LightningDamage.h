#pragma once

#include "battle/weapons/base/WeaponDamage.h"

namespace GameFlow {

/// The damage of a weapon whose explosion also shows a flash at every tank that it reaches.
class LightningDamage : public WeaponDamage {
    FIELDS(LightningDamage, WeaponDamage)

public:
    /// isWithTaptic has no effect: it always counts as true.
    void Explode(bool isWithShake, bool isWithTaptic) override;
};

}
