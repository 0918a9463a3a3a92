/*
 * Gives CurrencyCounterBase the number of gems, and runs its UpdateValues when GemsUpdate is
 * raised.
 */
#include "ui/menu/currency/HardCurrencyCounter.h"

#include "progress/ProgressManager.h"

namespace GameFlow {

COMPONENT(HardCurrencyCounter)

void HardCurrencyCounter::OnEnable() {
    Listen(ProgressManager::GemsUpdate, &HardCurrencyCounter::UpdateValues);
}

int HardCurrencyCounter::GetAmount() const {
    return ProgressManager::Instance().Gems;
}

}
