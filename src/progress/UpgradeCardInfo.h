#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(TankType)
DECLARE_ENUM(WeaponType)

/// What a card upgrades: a weapon or a tank.
NAMED_ENUM(UpgradeLevelType, int, UpgradeWeapon = 0, UpgradeTank = 1)

/// The currency of an offer, or Claimed after the purchase. ByVideo marks the first offers, which cost gems.
NAMED_ENUM(CardState, int, None = 0, ByCoins = 1, ByGems = 2, Claimed = 3, ByVideo = 4)

/// An offer of the shop: cards for a tank or for a weapon.
struct UpgradeCardInfo {
    FIELDS(UpgradeCardInfo, void, upgradeType, cardState, tankType, weaponType)

    UpgradeLevelType upgradeType = UpgradeLevelType::UpgradeWeapon;
    CardState cardState = CardState::None;
    TankType tankType{};
    WeaponType weaponType{};

    bool IsTank() const { return upgradeType == UpgradeLevelType::UpgradeTank; }
    bool IsSameCard(const UpgradeCardInfo& other) const {
        return upgradeType == other.upgradeType && tankType == other.tankType &&
               weaponType == other.weaponType;
    }
};

}
