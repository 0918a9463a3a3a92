#pragma once

#include "engine/core/Enum.h"
#include "foundation/SingletonComponent.h"

namespace GameFlow {

DECLARE_ENUM(WeaponType)
class EffectOnTerrain;
class Mark;
class WeaponGeneral;
struct WeaponSpawnObjects;

/// Adapts weapons and their patches to the weapon's level, which counts from 1.
class WeaponLevelUpgradeManager : public SingletonComponent<WeaponLevelUpgradeManager> {
    FIELDS(WeaponLevelUpgradeManager, SingletonComponent<WeaponLevelUpgradeManager>)

public:
    /// Sets the pieces into which a weapon splits at this level, or the projectiles that an air strike drops.
    void SetWeaponForLevel(WeaponGeneral& weapon, int level) const;
    void SetEffectOnTerrainForLevel(EffectOnTerrain& effect, int level) const;
    void SetAirStrikeWeapon(Mark& weapon, const WeaponSpawnObjects& items) const;

    /// Whether the levels of a Mark of this type change which projectiles it calls, and how many.
    static bool IsAirStrikeWeapon(WeaponType type);

    /// Not called. Whether higher levels of the weapon improve a feature that only this weapon has.
    static bool IsUniqueLevelUpgradeWeapon(WeaponType type);
};

}
