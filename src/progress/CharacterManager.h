#pragma once

#include "engine/core/Enum.h"
#include "foundation/SingletonComponent.h"

namespace GameFlow {

DECLARE_ENUM(TankType)
DECLARE_ENUM(WeaponType)
class Tank;
class WeaponGeneral;

/// Finds the tanks and weapons that fight. Their templates are called after their types: AbramsTank.yaml,
/// BigShotWeapon.yaml. A weapon is in the game as soon as it has one.
class CharacterManager : public SingletonComponent<CharacterManager> {
    FIELDS(CharacterManager, SingletonComponent<CharacterManager>)

public:
    /// Abrams if there is no such tank.
    const Tank* TankByType(TankType type) const;

    /// BigShot if there is no such weapon.
    const WeaponGeneral* WeaponByType(WeaponType type) const;

    /// For fields that hold a template. Empty if there is no such weapon.
    static Template<WeaponGeneral> GetWeaponTemplate(WeaponType type);

    static bool HasWeapon(WeaponType type);
};

}
