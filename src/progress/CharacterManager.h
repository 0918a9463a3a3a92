#pragma once

#include "engine/core/Enum.h"
#include "foundation/SingletonComponent.h"

namespace GameFlow {

DECLARE_ENUM(TankType)
DECLARE_ENUM(WeaponType)
class Tank;
class WeaponGeneral;

/// Finds the templates of tanks and weapons. They are named after the type: AbramsTank.yaml,
/// BigShotWeapon.yaml. A weapon is part of the game as soon as it has a template.
class CharacterManager : public SingletonComponent<CharacterManager> {
    FIELDS(CharacterManager, SingletonComponent<CharacterManager>)

public:
    /// Returns the template of a tank, or that of Abrams if the tank has none.
    const Tank* TankByType(TankType type) const;

    /// Returns the template of a weapon, or that of BigShot if the weapon has none.
    const WeaponGeneral* WeaponByType(WeaponType type) const;

    /// Returns the weapon's template for a field of the type Template. Empty if there is none.
    static Template<WeaponGeneral> GetWeaponTemplate(WeaponType type);

    static bool HasWeapon(WeaponType type);
};

}
