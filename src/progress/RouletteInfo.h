#pragma once

#include "progress/RouletteChestType.h"
#include "progress/RouletteReward.h"

namespace GameFlow {

/// The possible contents of a type of chest.
struct RouletteInfo {
    FIELDS(RouletteInfo, void, type, weights, coins1, coins2, coins3, coins4, gems1, gems2, weapons1,
           weapons2, tankCardCount1, tankCardCount2, rewardSlotsRatioWeapons, rewardSlotsRatioTanks,
           rewardSlotsRatioGems, rewardSlotsRatioCoins)

    RouletteChestType type = RouletteChestType::Free;
    /// How likely each reward in RouletteManager::rewardsTypes is, compared with the others. 0 means never.
    std::vector<int> weights;

    int coins1 = 0;
    int coins2 = 0;
    int coins3 = 0;
    int coins4 = 0;
    int gems1 = 0;
    int gems2 = 0;
    // Numbers of cards in the smaller and in the larger reward, for a weapon and for a tank.
    int weapons1 = 0;
    int weapons2 = 0;
    int tankCardCount1 = 0;
    int tankCardCount2 = 0;

    // Despite the names, numbers of slots on the belt that rolls by when a chest opens. Coins fill the rest
    // of the belt; their own number only counts for crystal chests if nothing is left to upgrade.
    int rewardSlotsRatioWeapons = 0;
    int rewardSlotsRatioTanks = 0;
    int rewardSlotsRatioGems = 0;
    int rewardSlotsRatioCoins = 0;

    int GetAmount(RouletteRewardType reward) const;  ///< Coins or gems of a reward. 0 for cards.
};

}
