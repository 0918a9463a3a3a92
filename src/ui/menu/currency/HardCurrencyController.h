#pragma once

#include "ui/menu/currency/CurrencyControllerBase.h"

namespace GameFlow {

/// Opens the popup about gems when their counter is clicked, and closes the popup about coins.
class HardCurrencyController : public CurrencyControllerBase {
    FIELDS(HardCurrencyController, CurrencyControllerBase)

public:
    void ShowPopup() override;
};

}
