#pragma once

#include "ui/menu/currency/CurrencyControllerBase.h"

namespace GameFlow {

/// Opens the popup about coins when their counter is clicked, and closes the popup about gems.
class SoftCurrencyController : public CurrencyControllerBase {
    FIELDS(SoftCurrencyController, CurrencyControllerBase)

public:
    void ShowPopup() override;
};

}
