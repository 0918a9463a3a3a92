#pragma once

#include "battle/weapons/base/WeaponLevelUpgradeSettings.h"

namespace GameFlow {

struct PumpkinBombsLevelSettings : WeaponLevelSettings {
    FIELDS(PumpkinBombsLevelSettings, WeaponLevelSettings, activationTaсtsCount)

    int activationTaсtsCount = 3;  ///< The name contains a Cyrillic c, also in templates.
};

/// The levels of PumpkinBombs. They differ in how often the pumpkin throws out pieces.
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
