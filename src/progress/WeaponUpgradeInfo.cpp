/*
 * Finds and sums up rows of an upgrade table and turns numbers of cards into the share, text and
 * drawing of a progress bar. A missing level needs 0 cards, which gives a full bar without text.
 */
#include "progress/WeaponUpgradeInfo.h"

#include <algorithm>

namespace GameFlow {

WeaponUpgradeInfo FindUpgrade(const UpgradeTable& table, int level) {
    const auto row = std::ranges::find(table, level, &WeaponUpgradeInfo::Level);
    return row == table.end() ? WeaponUpgradeInfo() : *row;
}

float GetCardsShare(int cards, int needed) {
    // Having 3 of 5 cards gives 0.6, and 7 of 5 gives 1. The comparison also keeps a needed count
    // of 0 away from the division.
    return cards >= needed ? 1 : float(cards) / float(needed);
}

std::string FormatCards(int cards, int needed) {
    return needed == 0 ? "" : std::to_string(cards) + "/" + std::to_string(needed);
}

std::string GetCardsBar(bool isEnough) {
    return isEnough ? "bar-green" : "bar-blue";
}

// The row is negative if damaged saved data contains a level below the first one.
int CountCards(const UpgradeTable& table, int firstRow) {
    int cards = 0;
    // For rows of 2, 4 and 10 cards, firstRow 1 gives 14. A row past the end gives 0.
    for (int row = std::max(firstRow, 0); row < int(table.size()); ++row)
        cards += table[row].EnoughCardCount;
    return cards;
}

}
