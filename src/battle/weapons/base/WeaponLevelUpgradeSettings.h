#pragma once

#include "battle/weapons/base/WeaponSpawnObjects.h"

namespace GameFlow {

/// The damage and the pieces of a weapon at one level.
struct WeaponLevelSettings {
    FIELDS(WeaponLevelSettings, void, damageMultiplier, weaponSpawnObjects)

    float damageMultiplier = 1;
    /// If empty, the pieces of the level below are used.
    std::vector<WeaponSpawnObjects> weaponSpawnObjects;
};

/// The levels of a weapon, from level 1 on.
class WeaponLevelUpgradeSettings : public Component {
    FIELDS(WeaponLevelUpgradeSettings, Component, weaponLevelSettings)

public:
    std::vector<WeaponLevelSettings> weaponLevelSettings;

    /// The pieces at a level. If there are none, the weapon uses those of its Emission or Mark.
    const std::vector<WeaponSpawnObjects>& GetSpawnObjects(int level) const;

    virtual int GetLevelCount() const { return int(weaponLevelSettings.size()); }
    virtual const WeaponLevelSettings& GetSettings(int level) const {
        return weaponLevelSettings.at(std::size_t(level - 1));
    }
};

/// A base class for weapons whose levels change more than damage and pieces. T is a WeaponLevelSettings with
/// additional fields:
///
///     class DrillUpgradeSettings : public CustomLevelUpgradeSettings<DrillLevelSettings> {
///         FIELDS(DrillUpgradeSettings, WeaponLevelUpgradeSettings, customWeaponLevelSettings)
///     };
template<typename T>
class CustomLevelUpgradeSettings : public WeaponLevelUpgradeSettings {
    friend const Type& TypeOf(const CustomLevelUpgradeSettings*) {
        return Type::Of<WeaponLevelUpgradeSettings>();
    }

public:
    std::vector<T> customWeaponLevelSettings;

    int GetLevelCount() const override { return int(customWeaponLevelSettings.size()); }
    const T& GetSettings(int level) const override {
        return customWeaponLevelSettings.at(std::size_t(level - 1));
    }
};

}
