#pragma once

#include "battle/weapons/base/DamageInfo.h"
#include "engine/core/Enum.h"

#include <string>

namespace GameFlow {

DECLARE_ENUM(RoundActivationType)
DECLARE_ENUM(WeaponOnTerrainType)
DECLARE_ENUM(WeaponType)

/// One patch of acid, fire, ice, smoke or the like on the ground, as the weapon that laid it describes it.
/// All the places that it covers share this record.
class WeaponOnTerrainInfo {
public:
    std::string iconSpriteName;
    WeaponOnTerrainType weaponOnTerrainType{};
    int startRound = 0;
    int roundsCount = 0;
    int indexLength = 0;  ///< How many points of the surface it reaches to each side.
    RoundActivationType roundActivationType{};
    DamageInfo damageInfo;    ///< What it does to a tank on it; a repair zone heals by its hitDamage.
    WeaponType weaponType{};  ///< Tells fire from ice.

    // What a tank carries away from it.
    DamageInfo weaponOnTankDamageInfo;
    int effectOnTerrainRoundCount = 0;
};

}
