#pragma once

#include "ui/menu/currency/CurrencyCounterBase.h"

namespace GameFlow {

/// The counter that shows how many gems the player has.
class HardCurrencyCounter : public CurrencyCounterBase {
    FIELDS(HardCurrencyCounter, CurrencyCounterBase)

public:
    void OnEnable() override;

protected:
    int GetAmount() const override;
};

}
