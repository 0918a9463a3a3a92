#pragma once

#include "battle/weapons/base/WeaponLevelUpgradeSettings.h"

namespace GameFlow {

struct BloodSawLevelSettings : WeaponLevelSettings {
    FIELDS(BloodSawLevelSettings, WeaponLevelSettings, turnsCount, movingDistance)

    int turnsCount = 2;
    float movingDistance = 1100;  ///< To each side.
};

/// The levels of a saw that turns more often at each of them.
class BloodSawUpgradeSettings : public CustomLevelUpgradeSettings<BloodSawLevelSettings> {
    FIELDS(BloodSawUpgradeSettings, WeaponLevelUpgradeSettings, customWeaponLevelSettings)
};

}
