#pragma once

#include "battle/weapons/base/WeaponLevelUpgradeSettings.h"

namespace GameFlow {

struct DrillLevelSettings : WeaponLevelSettings {
    FIELDS(DrillLevelSettings, WeaponLevelSettings, movingDistance)

    float movingDistance = 300;
};

/// The levels of a drill that bores farther at each of them.
class DrillUpgradeSettings : public WeaponLevelUpgradeSettings {
    FIELDS(DrillUpgradeSettings, WeaponLevelUpgradeSettings, customWeaponLevelSettings)

public:
    std::vector<DrillLevelSettings> customWeaponLevelSettings;

    int GetLevelCount() const override { return int(customWeaponLevelSettings.size()); }
    const DrillLevelSettings& GetSettings(int level) const override {
        return customWeaponLevelSettings.at(std::size_t(level - 1));
    }
};

}
