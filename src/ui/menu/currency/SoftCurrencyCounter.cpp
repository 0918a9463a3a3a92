/*
 * Gives CurrencyCounterBase the number of coins, and runs its UpdateValues when CoinsUpdate is
 * raised.
 */
#include "ui/menu/currency/SoftCurrencyCounter.h"

#include "progress/ProgressManager.h"

namespace GameFlow {

COMPONENT(SoftCurrencyCounter)

void SoftCurrencyCounter::OnEnable() {
    Listen(ProgressManager::CoinsUpdate, &SoftCurrencyCounter::UpdateValues);
}

int SoftCurrencyCounter::GetAmount() const {
    const ProgressManager& progress = ProgressManager::Instance();
    // With 100 coins, 30 of them on the way, the counter shows 70.
    return progress.Coins - progress.CoinsOnTheWay;
}

}
