#pragma once

#include "battle/weapons/base/WeaponLevelUpgradeSettings.h"

namespace GameFlow {

struct DrillLevelSettings : WeaponLevelSettings {
    FIELDS(DrillLevelSettings, WeaponLevelSettings, movingDistance)

    float movingDistance = 300;
};

/// The levels of a Drill. They differ in how far it moves.
class DrillUpgradeSettings : public CustomLevelUpgradeSettings<DrillLevelSettings> {
    FIELDS(DrillUpgradeSettings, WeaponLevelUpgradeSettings, customWeaponLevelSettings)
};

}
