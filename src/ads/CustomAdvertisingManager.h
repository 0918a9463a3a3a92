#pragma once

#include "ads/AdvertisingManager.h"
#include "engine/container/Subject.h"
#include "foundation/Saved.h"
#include "foundation/SingletonComponent.h"
#include "services/analytics/AnalyticsParameters.h"

namespace GameFlow {

/// Whoever wants to show an advertisement asks here, and always gets an answer:
///
///     CustomAdvertisingManager::Instance().ShowVideo(
///         CustomAdPlacementType::RevivePopup, [this](AdActionResultType result) {
///             if (result == AdActionResultType::Watched) ...
///
/// The answer comes when the player has seen the advertisement, or two frames later if there is none; only
/// without a network it comes at once. Whoever asks from a window holds it by a Ref.
class CustomAdvertisingManager : public SingletonComponent<CustomAdvertisingManager, AdvertisingManager> {
    FIELDS(CustomAdvertisingManager, AdvertisingManager)

public:
    // There are no offer walls yet. The gems that wait there, and those that were taken.
    inline static Event<int> OnOfferwallRewardReady;
    inline static Event<int> OnOfferwallRewardSpend;

    // Since the player has the game: advertisements that began, and those seen to the end.
    Saved<int> VideoStartCount{"video_start_count"};
    Saved<int> VideoWatchCount{"video_watch_count"};
    Saved<int> InterstitialStartCount{"interstitial_start_count"};
    Saved<int> InterstitialWatchCount{"interstitial_watch_count"};

    void ShowVideo(const std::string& placement, Callback callback = {});

    /// None is ever shown in this game, but the answer comes all the same.
    void ShowInterstitial(const std::string& placement, Callback callback = {}) override;

    // Whether a banner may be seen at present.
    void ShowBanner();
    void HideBanner();

    static void ShowOfferwall();
    static void SpendOfferwallCurrency(int currencyAmount);

    // What an offer wall would answer: gems that wait there, and gems that it has handed over.
    static void OnOfferwallFinish(int reward);
    static void OnOfferwallSpendCurrency(int currencyAmount);

protected:
    void FillPreDefinedAvailabilityParameters() override;
    void AdShown(AdModule module, AdActionResultType result, const std::string& placement) override;
    void Controller_OnAdStarted(const AdReport& report) override;
    void Controller_OnAdShow(const AdReport& report) override;
    void Controller_OnAdHide(const AdReport& report) override;

private:
    /// What was told last about advertisements for some moment.
    struct AdsAvailability {
        double time = 0;  // Seconds.
        bool available = false;
        bool IsStillTrue(bool isAvailable, double seconds) const;
    };

    void Construct(Observable<ApplicationEvent>* applicationEvents, CommonEvents* commonEvents);
    void Request(AdModule module, const std::string& placement, Callback callback);
    void OnResult(AdModule module, const std::string& placement, AdActionResultType result,
                  const Callback& callback);
    void LockInput(float longest);  ///< In seconds.
    void UnlockInput();
    void NoInternetForAdAnalytics(AdModule module, const std::string& placement);
    static Task<> AnswerLater(AdActionResultType result, Callback callback);
    void SendVideoAdsAvailableEvent(const std::string& module, const std::string& placement, bool success);
    static void SendAdEvent(const char* event, const AdReport& report, const std::string& placement,
                            const std::string& result);
    static void Count(Saved<int>& counter, const char* userProperty);

    std::string _cachedPlacement;  // Of the advertisement that was shown last.
    AdsAvailability _lastTimeInterAdAvailability;
    std::map<std::string, AdsAvailability> _lastTimeRewardAdPlacementAvailability;
};

}
