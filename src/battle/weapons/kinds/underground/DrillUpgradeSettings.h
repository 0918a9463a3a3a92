#pragma once

#include "battle/weapons/base/WeaponLevelUpgradeSettings.h"

namespace GameFlow {

struct DrillLevelSettings : WeaponLevelSettings {
    FIELDS(DrillLevelSettings, WeaponLevelSettings, movingDistance)

    float movingDistance = 300;
};

/// The levels of a drill that bores farther at each of them.
class DrillUpgradeSettings : public CustomLevelUpgradeSettings<DrillLevelSettings> {
    FIELDS(DrillUpgradeSettings, WeaponLevelUpgradeSettings, customWeaponLevelSettings)
};

}
