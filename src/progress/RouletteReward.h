#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class GUITank;
struct GUIWeapon;

/// Kinds of rewards in chests. RouletteInfo says how many coins, gems or cards they bring: not 5 or 10, as
/// some names say.
NAMED_ENUM(RouletteRewardType, int, Coins1 = 0, Coins2 = 1, Coins3 = 2, Coins4 = 3, Weapon5 = 4, Weapon10 = 5,
           WeaponBigShot5 = 6, WeaponBigShot10 = 7, TankUpgrade1 = 8, Gems1 = 9, Gems2 = 10,
           TankUpgrade2 = 11)

/// A reward from a chest: coins, gems, or cards for a weapon or a tank.
struct RouletteReward {
    RouletteRewardType type = RouletteRewardType::Coins1;
    const GUIWeapon* weapon = nullptr;
    const GUITank* tank = nullptr;
    int cardsCount = 0;

    bool IsCoins() const { return type <= RouletteRewardType::Coins4; }
    bool IsGems() const { return type == RouletteRewardType::Gems1 || type == RouletteRewardType::Gems2; }
    bool IsTankCards() const {
        return type == RouletteRewardType::TankUpgrade1 || type == RouletteRewardType::TankUpgrade2;
    }
    bool IsWeaponCards() const {
        return type >= RouletteRewardType::Weapon5 && type <= RouletteRewardType::WeaponBigShot10;
    }
};

}
