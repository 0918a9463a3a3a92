#pragma once

#include "battle/weapons/base/WeaponLevelUpgradeSettings.h"

namespace GameFlow {

struct LightningDroneLevelSettings : WeaponLevelSettings {
    FIELDS(LightningDroneLevelSettings, WeaponLevelSettings, StepAngle)

    float StepAngle = 10;
};

/// The levels of a LightningDroneBarrel. They differ in the angle between its pieces.
class LightningDroneUpgradeSettings : public CustomLevelUpgradeSettings<LightningDroneLevelSettings> {
    FIELDS(LightningDroneUpgradeSettings, WeaponLevelUpgradeSettings, customWeaponLevelSettings)
};

}
