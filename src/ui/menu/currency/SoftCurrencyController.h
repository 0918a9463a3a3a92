#pragma once

#include "ui/menu/currency/CurrencyControllerBase.h"

namespace GameFlow {

/// Opens the popup of the coins, and closes that of the gems.
class SoftCurrencyController : public CurrencyControllerBase {
    FIELDS(SoftCurrencyController, CurrencyControllerBase)

public:
    void ShowPopup() override;
};

}
