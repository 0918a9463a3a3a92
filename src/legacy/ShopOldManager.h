#pragma once

#include "foundation/SingletonComponent.h"

namespace GameFlow {

/// An offer of coins for gems in the old shop.
struct CoinsInfo {
    FIELDS(CoinsInfo, void, coinsCount, additionalCoinsCount, priceInDiamonds, iconSpriteName, isMostPopular,
           isBestValue)

    int coinsCount = 0;
    int additionalCoinsCount = 0;  ///< Free coins in addition to coinsCount.
    int priceInDiamonds = 0;       ///< In gems.
    std::string iconSpriteName;
    bool isMostPopular = false;
    bool isBestValue = false;
};

/// The offers of the old shop. Empty, because coins aren't for sale any more.
class ShopOldManager : public SingletonComponent<ShopOldManager> {
    FIELDS(ShopOldManager, SingletonComponent<ShopOldManager>, coinsInfo)

public:
    std::vector<CoinsInfo> coinsInfo;
};

}
