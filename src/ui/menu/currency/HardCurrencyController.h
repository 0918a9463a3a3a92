#pragma once

#include "ui/menu/currency/CurrencyControllerBase.h"

namespace GameFlow {

/// Opens the popup of the gems, and closes that of the coins.
class HardCurrencyController : public CurrencyControllerBase {
    FIELDS(HardCurrencyController, CurrencyControllerBase)

public:
    void ShowPopup() override;
};

}
