#pragma once

#include "ui/menu/currency/CurrencyPopupBase.h"

namespace GameFlow {

/// A popup that tells the player how to get coins.
class SoftCurrencyShopPopup : public CurrencyPopupBase {
    FIELDS(SoftCurrencyShopPopup, CurrencyPopupBase)
};

}
