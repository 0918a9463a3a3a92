#pragma once

#include "battle/weapons/kinds/ground/CorosiveShot.h"

namespace GameFlow {

/// A projectile that explodes several times where it lands, each time with a random effect.
class Rupture : public CorosiveShot {
    FIELDS(Rupture, CorosiveShot, weaponEffectTypes)

public:
    /// The effects of which each explosion shows a random one.
    std::vector<WeaponEffectType> weaponEffectTypes;

protected:
    Task<> CorrosiveAction() override;
};

}
