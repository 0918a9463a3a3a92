#pragma once

#include "foundation/SingletonComponent.h"

namespace GameFlow {

/// Coins for gems, as the shop of old sold them.
struct CoinsInfo {
    FIELDS(CoinsInfo, void, coinsCount, additionalCoinsCount, priceInDiamonds, iconSpriteName, isMostPopular,
           isBestValue)

    int coinsCount = 0;
    int additionalCoinsCount = 0;  ///< For nothing.
    int priceInDiamonds = 0;       ///< Gems.
    std::string iconSpriteName;
    bool isMostPopular = false;
    bool isBestValue = false;
};

/// What the shop of old had on its shelves. Coins are not for sale any more, so these are empty.
class ShopOldManager : public SingletonComponent<ShopOldManager> {
    FIELDS(ShopOldManager, SingletonComponent<ShopOldManager>, coinsInfo)

public:
    std::vector<CoinsInfo> coinsInfo;
};

}
