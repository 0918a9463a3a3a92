/*
 * Reports a press on the shop's offer wall item, tries to open the wall, and shows a message about
 * the network if that fails.
 */
#include "ui/shop/ShopOfferWallScrollItem.h"

#include "foundation/windows/UiManager.h"
#include "services/analytics/AnalyticsKeys.h"
#include "services/analytics/AnalyticsManager.h"
#include "ui/menu/messages/UniversalPopup.h"
#include "ui/shop/OfferWallProposalPopup.h"

namespace GameFlow {

COMPONENT(ShopOfferWallScrollItem)

void ShopOfferWallScrollItem::GetButton_OnClick() {
    // Sent before the attempt, so clicks count even when no wall opens.
    AnalyticsManager::Instance().SendEvent(AnalyticsKeys::OFFERWALL_BUTTON_CLICK);
    if (OfferWallProposalPopup::TryShowOfferwall())
        return;
    UniversalPopup& message = UiManager::Instance().Get<UniversalPopup>();
    message.UpdateLabels(NoPopupType::NoNetwork);
    message.Show("internet_not_reachable");
}

}
