/*
 * Looks up the amount of coins or gems that one chest's settings give for a reward; a kind without
 * a case here, such as cards, yields 0.
 */
#include "progress/RouletteInfo.h"

namespace GameFlow {

int RouletteInfo::GetAmount(RouletteRewardType reward) const {
    switch (reward) {
        case RouletteRewardType::Coins1:
            return coins1;
        case RouletteRewardType::Coins2:
            return coins2;
        case RouletteRewardType::Coins3:
            return coins3;
        case RouletteRewardType::Coins4:
            return coins4;
        case RouletteRewardType::Gems1:
            return gems1;
        case RouletteRewardType::Gems2:
            return gems2;
        default:
            return 0;
    }
}

}
