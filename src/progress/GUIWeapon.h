#pragma once

#include "foundation/GameFlow.h"
#include "progress/WeaponUpgradeInfo.h"

namespace GameFlow {

DECLARE_ENUM(WeaponType)

/// How rare a weapon is. Rarer ones are stronger, and cost more to upgrade.
NAMED_ENUM(WeaponPriority, int, None = 0, Rare = 1, Epic = 2)

/// A weapon as the garage and the shop list it.
struct GUIWeapon {
    FIELDS(GUIWeapon, void, type, priority, enoughCardsForLevel, labelColor)

    WeaponType type{};
    WeaponPriority priority = WeaponPriority::None;
    /// If empty, ContentManager fills in the usual upgrades for weapons that are as rare.
    UpgradeTable enoughCardsForLevel;
    Color labelColor;  ///< Colour of the name on cards for this weapon.

    std::string GetWeaponName() const;  ///< Returns the key of the weapon's translated name.
    std::string GetWeaponNameLocalization() const;
    std::string GetWeaponDescriptionLocalization() const;
    std::string GetWeaponIconName() const;
    std::string GetWeaponNameForAnalytics() const { return GetNameForAnalytics(type); }
    static std::string GetNameForAnalytics(WeaponType type);

    /// Weapons begin at level 1, so they have one level more than upgrades.
    int GetMaxAvailableLevel() const { return int(enoughCardsForLevel.size()) + 1; }
    bool IsMaxLevel() const;
    int GetAllCardCount() const { return CountCards(enoughCardsForLevel); }

    /// Number of cards that the player still needs for all levels. Negative if there are too many.
    int GetEnoughCardsForRemainingUpgrade() const;
    WeaponUpgradeInfo GetWeaponUpgradeInfoByLevel(int level) const {
        return FindUpgrade(enoughCardsForLevel, level);
    }
};

}
