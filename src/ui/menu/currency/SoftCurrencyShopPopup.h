#pragma once

#include "ui/menu/currency/CurrencyPopupBase.h"

namespace GameFlow {

/// Tells where coins come from.
class SoftCurrencyShopPopup : public CurrencyPopupBase {
    FIELDS(SoftCurrencyShopPopup, CurrencyPopupBase)
};

}
