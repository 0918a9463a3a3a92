#include "ui/legacy/widgets/chests/OfferWallScrollItem.h"

#include "foundation/windows/UiManager.h"
#include "services/analytics/AnalyticsManager.h"
#include "ui/menu/messages/UniversalPopup.h"
#include "ui/shop/OfferWallProposalPopup.h"

namespace GameFlow {

COMPONENT(OfferWallScrollItem)

void OfferWallScrollItem::GetButton_OnClick() {
    AnalyticsManager::Instance().SendEvent("offerwall_button_click");
    if (OfferWallProposalPopup::TryShowOfferwall())
        return;
    UniversalPopup& message = UiManager::Instance().Get<UniversalPopup>();
    message.UpdateLabels(NoPopupType::NoNetwork);
    static_cast<Popup&>(message).Show("internet_not_reachable");
}

}
