/*
 * Stores where the popup was opened from, then opens it with Popup's own Show.
 */
#include "ui/menu/currency/CurrencyPopupBase.h"

namespace GameFlow {

COMPONENT(CurrencyPopupBase)

void CurrencyPopupBase::Show(const std::string& sourceOpen) {
    _sourceOpen = sourceOpen.empty() ? "menu_widget" : sourceOpen;
    Show();
}

}
