#pragma once

#include "battle/weapons/kinds/ground/CorosiveShot.h"

namespace GameFlow {

/// A projectile that explodes several times where it lands, each time with a random effect.
class Rupture : public CorosiveShot {
    FIELDS(Rupture, CorosiveShot, weaponEffectTypes)

public:
    std::vector<WeaponEffectType> weaponEffectTypes;  ///< The effects to choose from.

protected:
    Task<> CorrosiveAction() override;
};

}
