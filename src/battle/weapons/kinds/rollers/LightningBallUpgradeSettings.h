#pragma once

#include "battle/weapons/base/WeaponLevelUpgradeSettings.h"

namespace GameFlow {

struct LightningBallLevelSettings : WeaponLevelSettings {
    FIELDS(LightningBallLevelSettings, WeaponLevelSettings, movingDistance)

    float movingDistance = 1500;
};

/// The levels of a LightningBall. They differ in how far it rolls.
class LightningBallUpgradeSettings : public CustomLevelUpgradeSettings<LightningBallLevelSettings> {
    FIELDS(LightningBallUpgradeSettings, WeaponLevelUpgradeSettings, customWeaponLevelSettings)
};

}
