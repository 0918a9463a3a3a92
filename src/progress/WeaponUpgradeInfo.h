#pragma once

#include "engine/core/Type.h"

#include <string>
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

/// Returns the upgrade to this level. All its numbers are 0 if there is none.
WeaponUpgradeInfo FindUpgrade(const UpgradeTable& table, int level);

/// Returns the filled share of a progress bar for cards, from 0 to 1. The bar is full if none are needed.
float GetCardsShare(int cards, int needed);

/// Returns the text on a progress bar for cards, like "3/5". Empty if no cards are needed, because there is
/// no next level.
std::string FormatCards(int cards, int needed);

/// Returns the drawing of a progress bar for cards: green if the player has enough cards, otherwise blue.
std::string GetCardsBar(bool isEnough);

/// Returns the sum of the cards for this row of the table and all later ones.
int CountCards(const UpgradeTable& table, int firstRow = 0);

}
