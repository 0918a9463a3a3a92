#pragma once

#include "battle/weapons/base/WeaponLevelUpgradeSettings.h"

namespace GameFlow {

struct DiscoBallLevelSettings : WeaponLevelSettings {
    FIELDS(DiscoBallLevelSettings, WeaponLevelSettings, turnsCount)

    int turnsCount = 2;
};

/// The levels of a ray that comes back more often at each of them.
class DiscoBallUpgradeSettings : public WeaponLevelUpgradeSettings {
    FIELDS(DiscoBallUpgradeSettings, WeaponLevelUpgradeSettings, customWeaponLevelSettings)

public:
    std::vector<DiscoBallLevelSettings> customWeaponLevelSettings;

    int GetLevelCount() const override { return int(customWeaponLevelSettings.size()); }
    const DiscoBallLevelSettings& GetSettings(int level) const override {
        return customWeaponLevelSettings.at(std::size_t(level - 1));
    }
};

}
