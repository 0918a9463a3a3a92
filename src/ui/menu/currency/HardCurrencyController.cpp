/*
 * Puts the popup about gems in place of the one about coins, and reports the opening to analytics.
 */
#include "ui/menu/currency/HardCurrencyController.h"

#include "foundation/windows/UiManager.h"
#include "services/analytics/AnalyticsManager.h"
#include "ui/menu/currency/HardCurrencyShopPopup.h"
#include "ui/menu/currency/SoftCurrencyShopPopup.h"

namespace GameFlow {

COMPONENT(HardCurrencyController)

void HardCurrencyController::ShowPopup() {
    UiManager& windows = UiManager::Instance();
    if (const auto other = dynamic_cast<SoftCurrencyShopPopup*>(windows.CurrentWidget()))
        other->Hide();
    // Asks for the current widget again, since Hide may have changed it. A popup that is already
    // open isn't reported twice.
    if (dynamic_cast<HardCurrencyShopPopup*>(windows.CurrentWidget()))
        return;
    windows.Get<HardCurrencyShopPopup>().Show("");
    AnalyticsManager::Instance().SendEvent(AnalyticsKeys::GEMS_BANK_ENTER);
}

}
