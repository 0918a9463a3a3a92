#pragma once

#include "engine/core/Type.h"

#include <vector>

namespace GameFlow {

/// The cards and coins that a level of a tank or weapon costs.
struct WeaponUpgradeInfo {
    FIELDS(WeaponUpgradeInfo, void, Level, EnoughCardCount, EnoughMoney)

    int Level = 0;
    int EnoughCardCount = 0;
    int EnoughMoney = 0;
};

/// The upgrades of a tank or weapon, from the lowest level to the highest.
using UpgradeTable = std::vector<WeaponUpgradeInfo>;

/// Returns the upgrade to this level. All numbers are 0 if there is none.
WeaponUpgradeInfo FindUpgrade(const UpgradeTable& table, int level);

/// Returns the sum of the cards for this row and all later ones.
int CountCards(const UpgradeTable& table, int firstRow = 0);

}
