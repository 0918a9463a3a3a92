#pragma once

#include "battle/weapons/kinds/ground/CorosiveShot.h"

namespace GameFlow {

/// A projectile that explodes several times where it lands, each time with a random look, and leaves slime.
class Rupture : public CorosiveShot {
    FIELDS(Rupture, CorosiveShot, weaponEffectTypes)

public:
    std::vector<WeaponEffectType> weaponEffectTypes;

protected:
    Task<> CorrosiveAction() override;
};

}
