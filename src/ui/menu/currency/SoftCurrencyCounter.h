#pragma once

#include "ui/menu/currency/CurrencyCounterBase.h"

namespace GameFlow {

/// The counter that shows how many coins the player has.
class SoftCurrencyCounter : public CurrencyCounterBase {
    FIELDS(SoftCurrencyCounter, CurrencyCounterBase)

public:
    void OnEnable() override;

protected:
    int GetAmount() const override;
};

}
