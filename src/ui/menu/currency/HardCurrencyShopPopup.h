#pragma once

#include "ui/menu/currency/CurrencyPopupBase.h"

namespace GameFlow {

/// Tells where gems come from.
class HardCurrencyShopPopup : public CurrencyPopupBase {
    FIELDS(HardCurrencyShopPopup, CurrencyPopupBase)
};

}
