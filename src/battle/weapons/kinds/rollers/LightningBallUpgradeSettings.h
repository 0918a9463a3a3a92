#pragma once

#include "battle/weapons/base/WeaponLevelUpgradeSettings.h"

namespace GameFlow {

struct LightningBallLevelSettings : WeaponLevelSettings {
    FIELDS(LightningBallLevelSettings, WeaponLevelSettings, movingDistance)

    float movingDistance = 1500;
};

/// The levels of a ball that rolls farther at each of them.
class LightningBallUpgradeSettings : public WeaponLevelUpgradeSettings {
    FIELDS(LightningBallUpgradeSettings, WeaponLevelUpgradeSettings, customWeaponLevelSettings)

public:
    std::vector<LightningBallLevelSettings> customWeaponLevelSettings;

    int GetLevelCount() const override { return int(customWeaponLevelSettings.size()); }
    const LightningBallLevelSettings& GetSettings(int level) const override {
        return customWeaponLevelSettings.at(std::size_t(level - 1));
    }
};

}
