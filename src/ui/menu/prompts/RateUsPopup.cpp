/*
 * Wraps the showing and hiding of a rating popup with a saved date and a report, and gives derived
 * popups the store page and the event to send.
 */
#include "ui/menu/prompts/RateUsPopup.h"

#include "engine/device/Device.h"
#include "foundation/UrlContainer.h"
#include "progress/ProgressManager.h"
#include "progress/ProposalManager.h"
#include "services/analytics/AnalyticsKeys.h"
#include "services/analytics/AnalyticsManager.h"

namespace GameFlow {

COMPONENT(RateUsPopup)

Task<> RateUsPopup::OnShow(std::string showReason) {
    // Set before the base class shows anything, so the date counts even if showing doesn't finish.
    ProgressManager::Instance().LastPopupRateUsDate = ProposalManager::DateTimeNowWithOffSet();
    co_await BasePopup::OnShow(std::move(showReason));
}

Task<> RateUsPopup::OnHide(std::string result) {
    // Comes on top of what a derived popup has sent: five stars give a report of 5, and then 0 on
    // closing.
    SendRateUsPopupEvent(0);
    co_await BasePopup::OnHide(std::move(result));
}

void RateUsPopup::OpenStore() {
    Device::Get().OpenPage(UrlContainer::Instance().androidMarketLink);
    ProgressManager::Instance().SetRateUsWasOpened();
}

void RateUsPopup::SendRateUsPopupEvent(int value) {
    using Parameters = AnalyticsKeys::ParametersKeys;
    AnalyticsManager::Instance().SendEvent(AnalyticsKeys::RATE_US_POPUP,
                                           {{Parameters::SHOW_REASON, std::string("new_player")},
                                            {Parameters::RATE_RESULT, value},
                                            {Parameters::RATE_MODE, std::string("stars")}},
                                           FirebaseAndAppmetrica);
}

}
