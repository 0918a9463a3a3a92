#include "ui/menu/currency/HardCurrencyCounter.h"

#include "progress/ProgressManager.h"

namespace GameFlow {

COMPONENT(HardCurrencyCounter)

void HardCurrencyCounter::OnEnable() {
    ProgressManager::GemsUpdate.Add(this, &HardCurrencyCounter::UpdateValues);
}

void HardCurrencyCounter::OnDisable() {
    ProgressManager::GemsUpdate.Remove(this, &HardCurrencyCounter::UpdateValues);
}

int HardCurrencyCounter::GetAmount() const {
    return ProgressManager::Instance().Gems;
}

}
