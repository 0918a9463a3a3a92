#pragma once

#include "battle/weapons/base/DamageInfo.h"
#include "engine/core/Enum.h"

#include <string>

namespace GameFlow {

DECLARE_ENUM(RoundActivationType)
DECLARE_ENUM(WeaponOnTerrainType)
DECLARE_ENUM(WeaponType)

/// A patch of acid, fire, ice, smoke or the like on the ground. All surface points that the patch covers
/// share this object.
class WeaponOnTerrainInfo {
public:
    std::string iconSpriteName;
    WeaponOnTerrainType weaponOnTerrainType{};
    int startRound = 0;
    int roundsCount = 0;
    int indexLength = 0;  ///< The patch covers this many surface points to each side of its middle.
    RoundActivationType roundActivationType{};
    /// Damage to a tank on the patch. In a repair zone, hitDamage is the health that the tank gains.
    DamageInfo damageInfo;
    /// A more exact type. Tells fire (FlameOnTerrain) from ice (IceOnTerrain), which are both stored as
    /// IceAndFlame.
    WeaponType weaponType{};

    // The damage that acid does to a tank in the rounds after the tank has touched the acid or was hit by the
    // projectile.
    DamageInfo weaponOnTankDamageInfo;
    int effectOnTerrainRoundCount = 0;
};

}
