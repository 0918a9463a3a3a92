/*
 * Reports each click to analytics first, then tries to show the offer wall; whenever that returns
 * false, the player gets the popup about a missing network instead.
 */
#include "unused/menu/ShopOfferWallScrollItem.h"

#include "services/analytics/AnalyticsKeys.h"
#include "services/analytics/AnalyticsManager.h"
#include "ui/menu/messages/UniversalPopup.h"
#include "ui/shop/OfferWallProposalPopup.h"

namespace GameFlow {

COMPONENT(ShopOfferWallScrollItem)

void ShopOfferWallScrollItem::GetButton_OnClick() {
    AnalyticsManager::Instance().SendEvent(AnalyticsKeys::OFFERWALL_BUTTON_CLICK);
    if (!OfferWallProposalPopup::TryShowOfferwall())
        UniversalPopup::Tell(NoPopupType::NoNetwork, AnalyticsKeys::PopupShowReasonInternetNotReachable);
}

}
