#pragma once

#include "ui/menu/currency/CurrencyPopupBase.h"

namespace GameFlow {

/// A popup that tells the player how to get gems.
class HardCurrencyShopPopup : public CurrencyPopupBase {
    FIELDS(HardCurrencyShopPopup, CurrencyPopupBase)
};

}
