/*
 * Carries requests for videos and interstitials to the base class, and turns the results into
 * analytics, popups and answers. ShowVideo and ShowInterstitial both go through Request to
 * OnResult, which decides when the caller hears back. Meanwhile the base class reports the steps
 * of the advertisement: AdShown locks the input, Controller_OnAdShow renews or lifts that lock,
 * and Controller_OnAdHide lifts it and counts finished views. SendVideoAdsAvailableEvent filters
 * repeated news about availability with the times of earlier reports.
 */
#include "ads/CustomAdvertisingManager.h"

#include "ads/placements/AdAvailabilityParameterType.h"
#include "foundation/extensions/StringExtension.h"
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/NetworkReachabilityHandler.h"
#include "gameflow/GameManager.h"
#include "gameflow/GUIManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ProgressManager.h"
#include "services/analytics/AnalyticsManager.h"
#include "services/analytics/CommonEvents.h"
#include "ui/menu/messages/UniversalPopup.h"

namespace GameFlow {

COMPONENT(CustomAdvertisingManager)

namespace {

// HideBanner locks with this reason and ShowBanner unlocks with it. Both need the same text,
// because a lock ends only with the reason that set it.
constexpr const char* LockReason = "InGame";

// Seconds after which the player can touch the game again, even if the end of a video was never reported.
constexpr float LongestStart = 10;
// Counted from the report that the video is on the screen, whereas LongestStart counts from the
// request.
constexpr float LongestVideo = 120;

void Send(const char* event) {
    AnalyticsManager::Instance().SendEvent(event);
}

// Returns text because it is sent as an analytics parameter. Every status except None counts as
// connected.
std::string IsConnected() {
    const auto status = NetworkReachabilityHandler::Instance().GetNetworkStatus();
    return status == engine::Reachability::None ? "false" : "true";
}

}

void CustomAdvertisingManager::Construct(Observable<ApplicationEvent>* applicationEvents,
                                         CommonEvents* commonEvents) {
    // Either source may be null; its subscription is then left out.
    if (applicationEvents)
        applicationEvents->Subscribe(
            this, [this](ApplicationEvent event) { OnApplicationEnteredBackground(event); });
    // Reports raised through CommonEvents pass the same filter against repetition as those that
    // this class sends itself.
    if (commonEvents)
        commonEvents->OnSendAdAvailable.Add(this, &CustomAdvertisingManager::SendVideoAdsAvailableEvent);
}

// Banners appear only in battles. Interstitials would keep the opponent in an online battle waiting.
void CustomAdvertisingManager::FillPreDefinedAvailabilityParameters() {
    AdvertisingManager::FillPreDefinedAvailabilityParameters();
    // The game state is read at each check, not when the conditions are added. The lambdas below
    // copy isInBattle, since a reference to this local would dangle once the function returns.
    const auto isInBattle = [] { return GameManager::Instance().GetCurrentGameState() == GameState::Versus; };
    availabilityParametersLib.Add(
        {AdModule::Banner, AdAvailabilityParameterType::DefaultParameter,
         [this, isInBattle](const std::string&) { return isInBattle() && IsBannerAvailable(); },
         AdAvailabilityParameter::Last});
    availabilityParametersLib.Add(
        {AdModule::Interstitial, AdAvailabilityParameterType::NoOnlineBattle,
         [isInBattle](const std::string&) {
             // False only if both hold: a Multiplayer level and the state Versus. With a
             // Multiplayer level outside Versus, the condition is met.
             return LevelManager::Instance().currentLevelType != LevelType::Multiplayer || !isInBattle();
         },
         AdAvailabilityParameter::Last});
}

void CustomAdvertisingManager::ShowVideo(const std::string& placement, Callback callback) {
    // Sent before any check, so it also covers requests that are refused. VIDEO_REQUEST follows in
    // OnResult, but not if the network is missing.
    Send(AnalyticsKeys::VIDEO_TIME);
    Request(AdModule::Rewarded, placement, std::move(callback));
}

void CustomAdvertisingManager::ShowInterstitial(const std::string& placement, Callback callback) {
    Send(AnalyticsKeys::INTERSTITIAL_TIME);
    Request(AdModule::Interstitial, placement, std::move(callback));
}

void CustomAdvertisingManager::Request(AdModule module, const std::string& placement, Callback callback) {
    // The result may come long after this function has returned, so the lambda keeps its own
    // copies of the placement and the callback.
    TryShowAdByModule(
        module, placement,
        [this, module, placement, callback = std::move(callback)](AdActionResultType result) {
            OnResult(module, placement, result, callback);
        });
}

// Example: a video that is Not_Available sends VIDEO_REQUEST, opens the NoVideo popup, reports the
// missing advertisement and answers two frames later. An interstitial takes the same steps with
// INTERSTITIAL_REQUEST and without the popup.
void CustomAdvertisingManager::OnResult(AdModule module, const std::string& placement,
                                        AdActionResultType result, const Callback& callback) {
    const bool isVideo = module == AdModule::Rewarded;
    // This branch ends early: no request event is sent, and the caller gets its answer before the
    // popup opens.
    if (result == AdActionResultType::NoInternet) {
        NoInternetForAdAnalytics(module, placement);
        if (callback)
            callback(result);
        if (isVideo)
            UniversalPopup::Tell(NoPopupType::NoNetwork, AnalyticsKeys::PopupShowReasonInternetNotReachable);
        return;
    }
    Send(isVideo ? AnalyticsKeys::VIDEO_REQUEST : AnalyticsKeys::INTERSTITIAL_REQUEST);
    if (result == AdActionResultType::Not_Available) {
        if (isVideo)
            UniversalPopup::Tell(NoPopupType::NoVideo, AnalyticsKeys::PopupShowReasonAdsNoVideo);
        NoInternetForAdAnalytics(module, placement);
    }
    AnswerLater(result, callback);
}

// Reports nothing if something else than the missing network kept the advertisement away.
void CustomAdvertisingManager::NoInternetForAdAnalytics(AdModule module, const std::string& placement) {
    // Runs for Not_Available too, not just for a missing network. The report always says that
    // nothing was available.
    if (IsAdModuleByPlacementAvailableByParams(module, placement))
        SendVideoAdsAvailableEvent(AdAnalyticsTracker::ModuleToType(module), placement, false);
}

// The callback is taken by value because a coroutine outlives the call: a reference to the
// caller's callback could be dead after the first wait.
Task<> CustomAdvertisingManager::AnswerLater(AdActionResultType result, Callback callback) {
    co_await NextFrame();
    co_await NextFrame();
    if (callback)
        callback(result);
}

// If the player could start something else before the video appears, it would be watched for nothing.
void CustomAdvertisingManager::AdShown(AdModule, AdActionResultType, const std::string& placement) {
    // Kept for Controller_OnAdHide, which sends this placement instead of the one in its report.
    _cachedPlacement = placement;
    LockInput(LongestStart);
}

// A video normally passes here twice: with 10 seconds at the request, and with 120 when it
// appears.
void CustomAdvertisingManager::LockInput(float longest) {
    GUIManager::InputDisable(*this);
    Scheduler::Instance().ScheduleMethod(this, {this, &CustomAdvertisingManager::UnlockInput}, longest, true);
}

// Called by the timer, by a failed show and by the end of an advertisement, so it can run when the
// input is already enabled, for example if a video ends after its time limit.
void CustomAdvertisingManager::UnlockInput() {
    GUIManager::InputEnable(*this);
}

void CustomAdvertisingManager::Controller_OnAdStarted(const AdReport& report) {
    // The base class raises the public event. Without this call, listeners of OnAdStarted would
    // hear nothing.
    AdvertisingManager::Controller_OnAdStarted(report);
    SendAdEvent(AnalyticsKeys::VIDEO_ADS_STARTED, report, report.placement, "started");
}

void CustomAdvertisingManager::Controller_OnAdShow(const AdReport& report) {
    AdvertisingManager::Controller_OnAdShow(report);
    if (report.module == AdModule::Rewarded)
        Count(VideoStartCount, UserPropertyKeys::VIDEO_START_COUNT);
    if (report.module == AdModule::Interstitial)
        Count(InterstitialStartCount, UserPropertyKeys::INTERSTITIAL_START_COUNT);
    // A banner leaves the game playable, so it must not touch the input lock.
    if (report.module == AdModule::Banner)
        return;
    // In a show report, Watched means that the advertisement has appeared, not that it was seen to
    // the end. With another result, such as Error, the lock from AdShown is lifted at once instead
    // of after its time limit.
    if (report.result == AdActionResultType::Watched)
        LockInput(LongestVideo);
    else
        UnlockInput();
}

void CustomAdvertisingManager::Controller_OnAdHide(const AdReport& report) {
    AdvertisingManager::Controller_OnAdHide(report);
    if (report.module == AdModule::Banner)
        return;
    SendAdEvent(AnalyticsKeys::VIDEO_ADS_WATCH, report, _cachedPlacement,
                StringExtension::ToLower(NameOf(report.result)));
    UnlockInput();
    // An advertisement that ended with another result has sent its event and freed the input by
    // now, but doesn't count as watched.
    if (report.result != AdActionResultType::Watched)
        return;
    if (report.module == AdModule::Rewarded)
        Count(VideoWatchCount, UserPropertyKeys::VIDEO_WATCH_COUNT);
    else
        Count(InterstitialWatchCount, UserPropertyKeys::INTERSTITIAL_WATCH_COUNT);
}

// The user property gets the new total, not the increase: if the counter stood at 2, "3" is sent.
void CustomAdvertisingManager::Count(Saved<int>& counter, const char* userProperty) {
    counter += 1;
    AnalyticsManager::Instance().SetUserProperty(userProperty, std::to_string(counter),
                                                 FirebaseAndAppmetrica);
}

void CustomAdvertisingManager::SendAdEvent(const char* event, const AdReport& report,
                                           const std::string& placement, const std::string& result) {
    // A key that the service didn't supply gives an empty text, so the event has the same
    // parameters in every case.
    const auto find = [&](const char* name) {
        const auto found = report.data.find(name);
        return found == report.data.end() ? "" : found->second;
    };
    AnalyticsManager::Instance().SendEvent(
        event,
        {{AnalyticsKeys::AD_TYPE, AdAnalyticsTracker::ModuleToType(report.module)},
         {AnalyticsKeys::PLACEMENT, placement},
         {AnalyticsKeys::RESULT, result},
         {AnalyticsKeys::CONNECTION, IsConnected()},
         {AnalyticsKeys::NETWORK, find("network")},
         {AnalyticsKeys::CREOID, find("creo_id")}},
        FirebaseAndAppmetrica);
}

// A changed availability is news at once. The limit itself is excluded: with 60 seconds, a report
// made at 100 still holds at 159 but no longer at 160.
bool CustomAdvertisingManager::AdsAvailability::IsStillTrue(bool isAvailable, double seconds) const {
    return available == isAvailable && Time::RealNow() - time < seconds;
}

// Sends nothing if a recent report has said the same: for a video about the same placement, for an
// interstitial about any advertisement.
void CustomAdvertisingManager::SendVideoAdsAvailableEvent(const std::string& module,
                                                          const std::string& placement, bool success) {
    constexpr double VideoNewsLast = 60;
    const AdsAvailability news = {Time::RealNow(), success};
    // Any type other than the interstitial is tracked by placement in the branch below. The pause
    // for interstitials is a setting, while the one for videos is fixed.
    if (module == AdAnalyticsTracker::ModuleToType(AdModule::Interstitial)) {
        if (_lastTimeInterAdAvailability.IsStillTrue(success, GetTestData().delayBetweenInterstitials))
            return;
    } else {
        // try_emplace stores the news itself if the placement is new. Without isFirst, the first
        // report would be compared with itself and dropped.
        const auto [last, isFirst] = _lastTimeRewardAdPlacementAvailability.try_emplace(placement, news);
        // Dropped reports don't renew the time. If a placement is unavailable at 0, 20, 59 and 60
        // seconds, the reports at 0 and 60 are sent.
        if (!isFirst && last->second.IsStillTrue(success, VideoNewsLast))
            return;
        last->second = news;
    }
    // Videos set this too, so a video report can silence an equal interstitial report. The reverse
    // doesn't happen, because interstitials don't enter the map.
    _lastTimeInterAdAvailability = news;
    AnalyticsManager::Instance().SendEvent(AnalyticsKeys::VIDEO_ADS_AVAILABLE,
                                           {{AnalyticsKeys::AD_TYPE, module},
                                            {AnalyticsKeys::PLACEMENT, StringExtension::ToLower(placement)},
                                            {AnalyticsKeys::RESULT, success ? "success" : "not_available"},
                                            {AnalyticsKeys::CONNECTION, IsConnected()}},
                                           FirebaseAndAppmetrica);
}

void CustomAdvertisingManager::ShowBanner() {
    UnlockAd(AdModule::Banner, LockReason);
}

void CustomAdvertisingManager::HideBanner() {
    LockAd(AdModule::Banner, LockReason);
}

void CustomAdvertisingManager::ShowOfferwall() {
    Send(AnalyticsKeys::OFFERWALL_ENTER);
}

// Listeners get only positive amounts; zero or less raises no event.
void CustomAdvertisingManager::OnOfferwallFinish(int reward) {
    if (reward > 0)
        OnOfferwallRewardReady(reward);
}

void CustomAdvertisingManager::OnOfferwallSpendCurrency(int currencyAmount) {
    // The gems are added before the event is raised, so listeners already find the new balance.
    ProgressManager::Instance().AddGems(currencyAmount, "offerwall", AnalyticsManager::GetScreenName());
    OnOfferwallRewardSpend(currencyAmount);
}

// Despite its name, it only sends an analytics event and changes no gems.
void CustomAdvertisingManager::SpendOfferwallCurrency(int currencyAmount) {
    AnalyticsManager::Instance().SendEvent(AnalyticsKeys::OFFERWALL_GET_REWARD,
                                           {{AnalyticsKeys::ParametersKeys::VALUE, currencyAmount}},
                                           AnalyticsProcessors::All);
}

}
