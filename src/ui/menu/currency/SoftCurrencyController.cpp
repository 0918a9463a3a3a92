/*
 * Puts the popup about coins in place of the one about gems, and reports the opening to analytics.
 */
#include "ui/menu/currency/SoftCurrencyController.h"

#include "foundation/windows/UiManager.h"
#include "services/analytics/AnalyticsManager.h"
#include "ui/menu/currency/HardCurrencyShopPopup.h"
#include "ui/menu/currency/SoftCurrencyShopPopup.h"

namespace GameFlow {

COMPONENT(SoftCurrencyController)

void SoftCurrencyController::ShowPopup() {
    UiManager& windows = UiManager::Instance();
    if (const auto other = dynamic_cast<HardCurrencyShopPopup*>(windows.CurrentWidget()))
        other->Hide();
    // Asks for the current widget again, since Hide may have changed it. A popup that is already
    // open isn't reported twice.
    if (dynamic_cast<SoftCurrencyShopPopup*>(windows.CurrentWidget()))
        return;
    windows.Get<SoftCurrencyShopPopup>().Show("");
    AnalyticsManager::Instance().SendEvent(AnalyticsKeys::COINS_BANK_ENTER);
}

}
