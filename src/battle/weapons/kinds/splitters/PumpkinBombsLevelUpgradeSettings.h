#pragma once

#include "battle/weapons/base/WeaponLevelUpgradeSettings.h"

namespace GameFlow {

struct PumpkinBombsLevelSettings : WeaponLevelSettings {
    FIELDS(PumpkinBombsLevelSettings, WeaponLevelSettings, activationTaсtsCount)

    int activationTaсtsCount = 3;  ///< How often it splits. Templates write it with this Cyrillic c.
};

/// The levels of something that splits more often at each of them.
class PumpkinBombsLevelUpgradeSettings : public WeaponLevelUpgradeSettings {
    FIELDS(PumpkinBombsLevelUpgradeSettings, WeaponLevelUpgradeSettings, pumpkinBombsLevelSettings)

public:
    std::vector<PumpkinBombsLevelSettings> pumpkinBombsLevelSettings;

    int GetLevelCount() const override { return int(pumpkinBombsLevelSettings.size()); }
    const PumpkinBombsLevelSettings& GetSettings(int level) const override {
        return pumpkinBombsLevelSettings.at(std::size_t(level - 1));
    }
};

}
