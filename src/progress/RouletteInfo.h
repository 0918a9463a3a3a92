#pragma once

#include "progress/RouletteChestType.h"
#include "progress/RouletteReward.h"

namespace GameFlow {

/// What is in a kind of chest, and how likely.
struct RouletteInfo {
    FIELDS(RouletteInfo, void, type, weights, coins1, coins2, coins3, coins4, gems1, gems2, weapons1,
           weapons2, tankCardCount1, tankCardCount2, rewardSlotsRatioWeapons, rewardSlotsRatioTanks,
           rewardSlotsRatioGems, rewardSlotsRatioCoins)

    RouletteChestType type = RouletteChestType::Free;
    std::vector<int> weights;  ///< Of RouletteManager's rewardsTypes; 0 is never won.

    int coins1 = 0;
    int coins2 = 0;
    int coins3 = 0;
    int coins4 = 0;
    int gems1 = 0;
    int gems2 = 0;
    int weapons1 = 0;  ///< Cards.
    int weapons2 = 0;
    int tankCardCount1 = 0;
    int tankCardCount2 = 0;

    // How many slots of the strip show each of them.
    int rewardSlotsRatioWeapons = 0;
    int rewardSlotsRatioTanks = 0;
    int rewardSlotsRatioGems = 0;
    int rewardSlotsRatioCoins = 0;

    /// How many coins or gems that is; 0 for cards.
    int GetAmount(RouletteRewardType reward) const;
};

}
