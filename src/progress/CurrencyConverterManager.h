#pragma once

#include "foundation/SingletonComponent.h"

namespace GameFlow {

/// What the currency of an event is worth in coins and gems, and the other way round. Parts of a coin are
/// left out.
class CurrencyConverterManager : public SingletonComponent<CurrencyConverterManager> {
    FIELDS(CurrencyConverterManager, SingletonComponent<CurrencyConverterManager>, purchaseCoins, saleCoins,
           purchaseGems, saleGems)

public:
    // For one piece of the event's currency, and its pieces for one coin or gem.
    float purchaseCoins = 1;
    float saleCoins = 1;
    float purchaseGems = 1;
    float saleGems = 1;

    int ConvertEventCurrencyToCoins(int currencyCount) const { return Convert(purchaseCoins, currencyCount); }
    int ConvertCoinsToEventsCurrency(int currencyCount) const { return Convert(saleCoins, currencyCount); }
    int ConvertEventCurrencyToGems(int currencyCount) const { return Convert(purchaseGems, currencyCount); }
    int ConvertGemsToEventsCurrency(int currencyCount) const { return Convert(saleGems, currencyCount); }

private:
    static int Convert(float rate, int count) { return int(rate * float(count)); }
};

}
