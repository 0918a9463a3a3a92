#pragma once

#include "battle/weapons/base/WeaponLevelUpgradeSettings.h"

namespace GameFlow {

struct LightningDroneLevelSettings : WeaponLevelSettings {
    FIELDS(LightningDroneLevelSettings, WeaponLevelSettings, StepAngle)

    float StepAngle = 10;
};

/// The levels of a LightningDroneBarrel, which sows wider at each of them.
class LightningDroneUpgradeSettings : public WeaponLevelUpgradeSettings {
    FIELDS(LightningDroneUpgradeSettings, WeaponLevelUpgradeSettings, customWeaponLevelSettings)

public:
    std::vector<LightningDroneLevelSettings> customWeaponLevelSettings;

    int GetLevelCount() const override { return int(customWeaponLevelSettings.size()); }
    const LightningDroneLevelSettings& GetSettings(int level) const override {
        return customWeaponLevelSettings.at(std::size_t(level - 1));
    }
};

}
