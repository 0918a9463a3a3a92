#pragma once

#include "ads/AdvertisingManager.h"
#include "engine/container/Subject.h"
#include "foundation/Saved.h"
#include "foundation/SingletonComponent.h"
#include "services/analytics/AnalyticsParameters.h"

namespace GameFlow {

/// Shows the advertisements of this game. Every request gets an answer:
///
///     CustomAdvertisingManager::Instance().ShowVideo(
///         CustomAdPlacementType::RevivePopup, [window = Ref(*this)](AdActionResultType result) {
///             if (window && result == AdActionResultType::Watched) ...
///
/// The answer comes two frames after the advertisement has ended, or after it was found missing; without a
/// network it comes at once. The window that asked may be destroyed by then, which makes the Ref null.
class CustomAdvertisingManager : public SingletonComponent<CustomAdvertisingManager, AdvertisingManager> {
    FIELDS(CustomAdvertisingManager, AdvertisingManager)

public:
    // Gems that wait in an offer wall, and those that were taken. Offer walls aren't supported yet.
    inline static Event<int> OnOfferwallRewardReady;
    inline static Event<int> OnOfferwallRewardSpend;

    // How many advertisements have begun, and how many were watched to the end, since the installation.
    Saved<int> VideoStartCount{"video_start_count"};
    Saved<int> VideoWatchCount{"video_watch_count"};
    Saved<int> InterstitialStartCount{"interstitial_start_count"};
    Saved<int> InterstitialWatchCount{"interstitial_watch_count"};

    void ShowVideo(const std::string& placement, Callback callback = {});

    /// Answers the callback, but shows nothing: this game never shows interstitials.
    void ShowInterstitial(const std::string& placement, Callback callback = {}) override;

    // Allow and forbid the banner.
    void ShowBanner();
    void HideBanner();

    static void ShowOfferwall();
    static void SpendOfferwallCurrency(int currencyAmount);

    // An offer wall would call these functions, with the gems that wait there and the gems that it has paid.
    static void OnOfferwallFinish(int reward);
    static void OnOfferwallSpendCurrency(int currencyAmount);

protected:
    void FillPreDefinedAvailabilityParameters() override;
    void AdShown(AdModule module, AdActionResultType result, const std::string& placement) override;
    void Controller_OnAdStarted(const AdReport& report) override;
    void Controller_OnAdShow(const AdReport& report) override;
    void Controller_OnAdHide(const AdReport& report) override;

private:
    /// The latest report about whether an advertisement was available. IsStillTrue returns whether it said
    /// the same less than so many seconds ago: then it isn't repeated.
    struct AdsAvailability {
        double time = 0;  // In seconds of Time::RealNow().
        bool available = false;
        bool IsStillTrue(bool isAvailable, double seconds) const;
    };

    void Construct(Observable<ApplicationEvent>* applicationEvents, CommonEvents* commonEvents);
    void Request(AdModule module, const std::string& placement, Callback callback);
    void OnResult(AdModule module, const std::string& placement, AdActionResultType result,
                  const Callback& callback);
    /// Keeps the player from touching the game until UnlockInput is called, or for this many seconds.
    void LockInput(float longest);
    void UnlockInput();
    void NoInternetForAdAnalytics(AdModule module, const std::string& placement);
    static Task<> AnswerLater(AdActionResultType result, Callback callback);
    void SendVideoAdsAvailableEvent(const std::string& module, const std::string& placement, bool success);
    static void SendAdEvent(const char* event, const AdReport& report, const std::string& placement,
                            const std::string& result);
    static void Count(Saved<int>& counter, const char* userProperty);

    std::string _cachedPlacement;  // The placement of the latest advertisement.
    AdsAvailability _lastTimeInterAdAvailability;
    std::map<std::string, AdsAvailability> _lastTimeRewardAdPlacementAvailability;
};

}
