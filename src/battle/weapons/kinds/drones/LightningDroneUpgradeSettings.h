#pragma once

#include "battle/weapons/base/WeaponLevelUpgradeSettings.h"

namespace GameFlow {

struct LightningDroneLevelSettings : WeaponLevelSettings {
    FIELDS(LightningDroneLevelSettings, WeaponLevelSettings, StepAngle)

    float StepAngle = 10;
};

/// The levels of a LightningDroneBarrel, which sows wider at each of them.
class LightningDroneUpgradeSettings : public CustomLevelUpgradeSettings<LightningDroneLevelSettings> {
    FIELDS(LightningDroneUpgradeSettings, WeaponLevelUpgradeSettings, customWeaponLevelSettings)
};

}
