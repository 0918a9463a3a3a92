#pragma once

#include "battle/weapons/base/WeaponLevelUpgradeSettings.h"

namespace GameFlow {

struct DiscoBallLevelSettings : WeaponLevelSettings {
    FIELDS(DiscoBallLevelSettings, WeaponLevelSettings, turnsCount)

    int turnsCount = 2;
};

/// The levels of a disco ball's ray. They differ in how often the ray turns back.
class DiscoBallUpgradeSettings : public CustomLevelUpgradeSettings<DiscoBallLevelSettings> {
    FIELDS(DiscoBallUpgradeSettings, WeaponLevelUpgradeSettings, customWeaponLevelSettings)
};

}
