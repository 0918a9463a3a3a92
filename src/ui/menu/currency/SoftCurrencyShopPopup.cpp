/*
 * Adds only a type of its own, by which UiManager finds the popup.
 */
#include "ui/menu/currency/SoftCurrencyShopPopup.h"

namespace GameFlow {

COMPONENT(SoftCurrencyShopPopup)

}
