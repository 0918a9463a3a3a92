#pragma once

#include "battle/weapons/base/WeaponLevelUpgradeSettings.h"

namespace GameFlow {

struct BloodSawLevelSettings : WeaponLevelSettings {
    FIELDS(BloodSawLevelSettings, WeaponLevelSettings, turnsCount, movingDistance)

    int turnsCount = 2;
    float movingDistance = 1100;  ///< Distance from the saw's start to each of the points where it turns.
};

/// The levels of a BloodSaw. They differ in how often the saw turns back, and in how far it rolls.
class BloodSawUpgradeSettings : public CustomLevelUpgradeSettings<BloodSawLevelSettings> {
    FIELDS(BloodSawUpgradeSettings, WeaponLevelUpgradeSettings, customWeaponLevelSettings)
};

}
