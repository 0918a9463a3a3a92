#pragma once

#include "battle/weapons/base/WeaponSpawnObjects.h"

namespace GameFlow {

/// What a weapon can do at one of its levels.
struct WeaponLevelSettings {
    FIELDS(WeaponLevelSettings, void, damageMultiplier, weaponSpawnObjects)

    float damageMultiplier = 1;
    std::vector<WeaponSpawnObjects> weaponSpawnObjects;  ///< Without any it splits as its Emission says.
};

/// The levels to which a weapon can be upgraded, from level 1 on.
class WeaponLevelUpgradeSettings : public Component {
    FIELDS(WeaponLevelUpgradeSettings, Component, weaponLevelSettings)

public:
    std::vector<WeaponLevelSettings> weaponLevelSettings;
};

}
