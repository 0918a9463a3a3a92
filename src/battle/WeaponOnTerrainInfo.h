#pragma once

#include "battle/weapons/base/DamageInfo.h"
#include "engine/core/Enum.h"

#include <string>

namespace GameFlow {

DECLARE_ENUM(RoundActivationType)
DECLARE_ENUM(WeaponOnTerrainType)
DECLARE_ENUM(WeaponType)

/// A patch. All surface points that it covers share this object.
class WeaponOnTerrainInfo {
public:
    std::string iconSpriteName;
    WeaponOnTerrainType weaponOnTerrainType{};
    int startRound = 0;
    int roundsCount = 0;
    int indexLength = 0;  ///< The patch covers this many surface points to each side of its middle.
    RoundActivationType roundActivationType{};
    /// In a repair zone, hitDamage is the health that a tank gains.
    DamageInfo damageInfo;
    /// A more exact type. Tells fire (FlameOnTerrain) from ice (IceOnTerrain), which are both stored as
    /// IceAndFlame.
    WeaponType weaponType{};

    // Acid also sticks to tanks, and then does this damage for some turns.
    DamageInfo weaponOnTankDamageInfo;
    int effectOnTerrainRoundCount = 0;
};

}
