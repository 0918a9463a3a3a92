#pragma once

#include "engine/core/Enum.h"
#include "foundation/SingletonComponent.h"

namespace GameFlow {

DECLARE_ENUM(WeaponType)
class EffectOnTerrain;
class Mark;
class WeaponGeneral;
struct WeaponSpawnObjects;

/// Gives weapons, and what they leave on the ground, what they have at a level. Levels count from 1.
class WeaponLevelUpgradeManager : public SingletonComponent<WeaponLevelUpgradeManager> {
    FIELDS(WeaponLevelUpgradeManager, SingletonComponent<WeaponLevelUpgradeManager>)

public:
    /// Its pieces, or what it calls from the sky.
    void SetWeaponForLevel(WeaponGeneral& weapon, int level) const;
    void SetEffectOnTerrainForLevel(EffectOnTerrain& effect, int level) const;
    void SetAirStrikeWeapon(Mark& weapon, const WeaponSpawnObjects& items) const;

    /// What falls from the sky for such a weapon is said by its levels.
    static bool IsAirStrikeWeapon(WeaponType type);

    /// Its levels bring something that other weapons do not have.
    static bool IsUniqueLevelUpgradeWeapon(WeaponType type);
};

}
