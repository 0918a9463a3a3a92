#pragma once

#include "battle/weapons/base/WeaponLevelUpgradeSettings.h"

namespace GameFlow {

struct DiscoBallLevelSettings : WeaponLevelSettings {
    FIELDS(DiscoBallLevelSettings, WeaponLevelSettings, turnsCount)

    int turnsCount = 2;
};

/// The levels of a ray that comes back more often at each of them.
class DiscoBallUpgradeSettings : public CustomLevelUpgradeSettings<DiscoBallLevelSettings> {
    FIELDS(DiscoBallUpgradeSettings, WeaponLevelUpgradeSettings, customWeaponLevelSettings)
};

}
