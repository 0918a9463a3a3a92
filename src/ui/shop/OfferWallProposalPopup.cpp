/*
 * Offers the player the offerwall and records when the proposal and the wall were opened. A click
 * tries to open the wall. Without a network, a message appears instead, and its callback brings
 * this popup back.
 */
#include "ui/shop/OfferWallProposalPopup.h"

#include "ads/CustomAdvertisingManager.h"
#include "foundation/NetworkReachabilityHandler.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "foundation/windows/UiManager.h"
#include "progress/ProgressManager.h"
#include "services/analytics/AnalyticsKeys.h"
#include "services/analytics/AnalyticsManager.h"
#include "ui/menu/messages/UniversalPopup.h"

namespace GameFlow {

COMPONENT(OfferWallProposalPopup)

bool OfferWallProposalPopup::TryShowOfferwall() {
    // Checked before anything is stored, so a try without a network leaves the date of the last
    // entry unchanged.
    if (NetworkReachabilityHandler::Instance().GetNetworkStatus() == Reachability::None)
        return false;
    CustomAdvertisingManager::ShowOfferwall();
    ProgressManager::Instance().SetLastOfferwallEnter(DateTime::Now());
    return true;
}

void OfferWallProposalPopup::OnCreate() {
    Popup::OnCreate();
    offerWallButton->onClick.Add(this, &OfferWallProposalPopup::OfferWallButton_OnClick);
}

void OfferWallProposalPopup::Show(const std::string& showReason) {
    ProgressManager::Instance().LastOfferWallProposalDate = DateTime::Now();
    AnalyticsManager::Instance().SendEvent(AnalyticsKeys::OFFERWALL_POPUP_SHOW);
    Popup::Show(showReason);
}

void OfferWallProposalPopup::Hide(const std::string& result) {
    AnalyticsManager::Instance().SendEvent(AnalyticsKeys::OFFERWALL_POPUP_SKIP);
    Popup::Hide(result);
}

void OfferWallProposalPopup::OfferWallButton_OnClick() {
    AnalyticsManager::Instance().SendEvent(AnalyticsKeys::OFFERWALL_POPUP_CLICK);
    // The popup hides in both cases. After a failed try, the message is requested before that.
    if (!TryShowOfferwall())
        ShowUniversalOfferPopup();
    Hide("get");
}

void OfferWallProposalPopup::ShowUniversalOfferPopup() {
    // The callback captures nothing and asks UiManager for the popup when it runs, so it holds no
    // pointer to this object.
    UniversalPopup::Tell(
        NoPopupType::NoNetwork, "claim_gift",
        [] { UiManager::Instance().Get<OfferWallProposalPopup>().Popup::Show(); });
}

}
