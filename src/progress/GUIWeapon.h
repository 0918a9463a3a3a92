#pragma once

#include "foundation/GameFlow.h"
#include "progress/WeaponUpgradeInfo.h"

namespace GameFlow {

DECLARE_ENUM(WeaponType)

/// How rare a weapon is. Rarer ones are stronger, and cost more to upgrade.
NAMED_ENUM(WeaponPriority, int, None = 0, Rare = 1, Epic = 2)

/// A weapon as the garage and the shop know it. Its template says so: see WeaponListing.
struct GUIWeapon {
    FIELDS(GUIWeapon, void, type, priority, enoughCardsForLevel, labelColor)

    WeaponType type{};
    WeaponPriority priority = WeaponPriority::None;
    UpgradeTable enoughCardsForLevel;  ///< That of its priority, unless it has one of its own.
    Color labelColor;                  ///< Tints the name on its cards.

    std::string GetWeaponName() const;  ///< The key of the text.
    std::string GetWeaponNameLocalization() const;
    std::string GetWeaponDescriptionLocalization() const;
    std::string GetWeaponIconName() const;
    std::string GetWeaponNameForAnalytics() const { return GetNameForAnalytics(type); }
    static std::string GetNameForAnalytics(WeaponType type);

    int GetMaxAvailableLevel() const { return int(enoughCardsForLevel.size()); }
    bool IsMaxLevel() const;
    int GetAllCardCount() const { return CountCards(enoughCardsForLevel); }

    /// The cards of its level and of all later ones, without those that the player has. May be below zero.
    int GetEnoughCardsForRemainingUpgrade() const;
    WeaponUpgradeInfo GetWeaponUpgradeInfoByLevel(int level) const {
        return FindUpgrade(enoughCardsForLevel, level);
    }
};

}
