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

/// The levels to which a weapon can be upgraded, from level 1 on. A kind whose levels bring more has a list
/// of its own instead.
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

}
