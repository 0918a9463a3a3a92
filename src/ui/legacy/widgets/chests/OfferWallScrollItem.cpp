/*
 * Opens the offer wall on a tap, or tells the player that there is no network if it can't be
 * shown.
 */
#include "ui/legacy/widgets/chests/OfferWallScrollItem.h"

#include "services/analytics/AnalyticsManager.h"
#include "ui/menu/messages/UniversalPopup.h"
#include "ui/shop/OfferWallProposalPopup.h"

namespace GameFlow {

COMPONENT(OfferWallScrollItem)

void OfferWallScrollItem::GetButton_OnClick() {
    // Sent before the attempt, so failed ones are counted too.
    AnalyticsManager::Instance().SendEvent("offerwall_button_click");
    if (!OfferWallProposalPopup::TryShowOfferwall())
        UniversalPopup::Tell(NoPopupType::NoNetwork, "internet_not_reachable");
}

}
