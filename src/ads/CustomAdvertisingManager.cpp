#include "ads/CustomAdvertisingManager.h"
#include "ads/placements/AdPlacementType.h"

#include "ads/AdvertisementCard.h"
#include "foundation/NetworkReachabilityHandler.h"
#include "gameflow/GUIManager.h"
#include "services/analytics/AnalyticsManager.h"
#include "ui/framework/UiManager.h"
#include "ui/menu/messages/UniversalPopup.h"

namespace GameFlow {

using Parameters = AnalyticsKeys::ParametersKeys;

COMPONENT(CustomAdvertisingManager)

// Who comes back to the game could see an advertisement first.
void CustomAdvertisingManager::Construct(Observable<ApplicationEvent>* applicationEvents) {
    if (applicationEvents)
        applicationEvents->Subscribe(
            this,
            [this](ApplicationEvent event) {
                if (event == ApplicationEvent::ApplicationResume)
                    ShowInterstitial(AdPlacementType::Background);
            });
}

void CustomAdvertisingManager::ShowVideo(const std::string& placement, Callback callback) {
    Journal::Write("ads", "ShowVideo", {{Parameters::PLACEMENT, placement}});
    AnalyticsManager::Instance().SendEvent(AnalyticsKeys::VIDEO_TIME);
    if (NetworkReachabilityHandler::Instance().GetNetworkStatus() == Reachability::None) {
        Answer(AdActionResultType::NoInternet, callback);
        UniversalPopup& message = UiManager::Instance().Get<UniversalPopup>();
        message.UpdateLabels(NoPopupType::NoNetwork);
        return message.Show(AnalyticsKeys::PopupShowReasonInternetNotReachable);
    }
    if (!card) {
        AnswerLater(AnalyticsKeys::VIDEO_REQUEST, AdActionResultType::Not_Available, std::move(callback));
        return;
    }
    GUIManager::InputDisable(*this);
    Instantiate(*card, GetScene().GetRoot())
        .OnClosed.Add(this, [this, callback = std::move(callback)](AdActionResultType result) {
            GUIManager::InputEnable(*this);
            AnswerLater(AnalyticsKeys::VIDEO_REQUEST, result, callback);
        });
}

void CustomAdvertisingManager::ShowInterstitial(const std::string& placement, Callback callback) {
    Journal::Write("ads", "ShowInterstitial", {{Parameters::PLACEMENT, placement}});
    AnalyticsManager::Instance().SendEvent(AnalyticsKeys::INTERSTITIAL_TIME);
    if (NetworkReachabilityHandler::Instance().GetNetworkStatus() == Reachability::None)
        return Answer(AdActionResultType::NoInternet, callback);
    AnswerLater(AnalyticsKeys::INTERSTITIAL_REQUEST, AdActionResultType::Not_Available, std::move(callback));
}

void CustomAdvertisingManager::ShowBanner() {
    Journal::Write("ads", "ShowBanner");
}

void CustomAdvertisingManager::HideBanner() {
    Journal::Write("ads", "HideBanner");
}

Task<> CustomAdvertisingManager::AnswerLater(std::string event, AdActionResultType result,
                                             Callback callback) {
    AnalyticsManager::Instance().SendEvent(event);
    co_await NextFrame();
    co_await NextFrame();
    Answer(result, callback);
}

void CustomAdvertisingManager::Answer(AdActionResultType result, const Callback& callback) {
    if (callback)
        callback(result);
}

}
