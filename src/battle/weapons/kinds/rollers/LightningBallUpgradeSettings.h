#pragma once

#include "battle/weapons/base/WeaponLevelUpgradeSettings.h"

namespace GameFlow {

struct LightningBallLevelSettings : WeaponLevelSettings {
    FIELDS(LightningBallLevelSettings, WeaponLevelSettings, movingDistance)

    float movingDistance = 1500;
};

/// The levels of a ball that rolls farther at each of them.
class LightningBallUpgradeSettings : public CustomLevelUpgradeSettings<LightningBallLevelSettings> {
    FIELDS(LightningBallUpgradeSettings, WeaponLevelUpgradeSettings, customWeaponLevelSettings)
};

}
