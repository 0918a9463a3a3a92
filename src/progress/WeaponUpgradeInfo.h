#pragma once

#include "engine/core/Type.h"

#include <vector>

namespace GameFlow {

/// What it takes to bring a tank or weapon to a level.
struct WeaponUpgradeInfo {
    FIELDS(WeaponUpgradeInfo, void, Level, EnoughCardCount, EnoughMoney)

    int Level = 0;
    int EnoughCardCount = 0;
    int EnoughMoney = 0;
};

/// The upgrades of a tank or weapon, from the lowest level to the highest.
using UpgradeTable = std::vector<WeaponUpgradeInfo>;

/// The row of a level; all zero if there is none.
WeaponUpgradeInfo FindUpgrade(const UpgradeTable& table, int level);

/// The cards for all rows from that one on.
int CountCards(const UpgradeTable& table, int firstRow = 0);

}
