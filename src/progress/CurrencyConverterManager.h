#pragma once

#include "foundation/SingletonComponent.h"

namespace GameFlow {

/// Converts the currency of a game event to coins or gems, and back. Results are rounded down.
class CurrencyConverterManager : public SingletonComponent<CurrencyConverterManager> {
    FIELDS(CurrencyConverterManager, SingletonComponent<CurrencyConverterManager>, purchaseCoins, saleCoins,
           purchaseGems, saleGems)

public:
    // How many coins or gems one piece of that currency buys (purchase), and the reverse (sale).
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
