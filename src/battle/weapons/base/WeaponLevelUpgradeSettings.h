#pragma once

#include "battle/weapons/base/WeaponSpawnObjects.h"

namespace GameFlow {

/// What a weapon can do at one of its levels.
struct WeaponLevelSettings {
    FIELDS(WeaponLevelSettings, void, damageMultiplier, weaponSpawnObjects)

    float damageMultiplier = 1;
    /// Its pieces; without any those of the level below.
    std::vector<WeaponSpawnObjects> weaponSpawnObjects;
};

/// The levels to which a weapon can be upgraded, from level 1 on.
class WeaponLevelUpgradeSettings : public Component {
    FIELDS(WeaponLevelUpgradeSettings, Component, weaponLevelSettings)

public:
    std::vector<WeaponLevelSettings> weaponLevelSettings;

    /// The pieces of a level. Without any it splits, or calls from the sky, what its template says.
    const std::vector<WeaponSpawnObjects>& GetSpawnObjects(int level) const;

    virtual int GetLevelCount() const { return int(weaponLevelSettings.size()); }
    virtual const WeaponLevelSettings& GetSettings(int level) const {
        return weaponLevelSettings.at(std::size_t(level - 1));
    }
};

/// The base of kinds whose levels bring more. T is a WeaponLevelSettings with what that is:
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
