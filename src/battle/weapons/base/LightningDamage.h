#pragma once

#include "battle/weapons/base/WeaponDamage.h"

namespace GameFlow {

/// The damage of an explosion that shows a flash at every tank it reaches.
class LightningDamage : public WeaponDamage {
    FIELDS(LightningDamage, WeaponDamage)

public:
    void Explode(bool isWithShake, bool isWithTaptic) override;
};

}
