#pragma once

#include "battle/weapons/kinds/ground/CorosiveShot.h"

namespace GameFlow {

/// An experiment: each of its blasts looks and sounds different.
class Rupture : public CorosiveShot {
    FIELDS(Rupture, CorosiveShot, weaponEffectTypes)

public:
    std::vector<WeaponEffectType> weaponEffectTypes;  ///< One of them for each blast.

protected:
    Task<> CorrosiveAction() override;
};

}
