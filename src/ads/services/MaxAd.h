#pragma once

#include "ads/mediation/IAdMediation.h"
#include "ads/mediation/IPreBid.h"
#include "ads/services/EventAdsImplementor.h"
#include "engine/core/Task.h"

namespace GameFlow {

/// Loads and shows one kind of advertisement through IAdMediation, and raises the events of its module. Loads
/// the next one whenever one has ended. If there is none, asks again, with longer and longer pauses.
class MaxAd : private IAdMediation::Listener {
public:
    static constexpr double LongestLoad = 60;  ///< Seconds until a load without an answer fails.

    /// Calls prepare before each load.
    MaxAd(EventAdsImplementor& module, IPreBid::Slot slot, std::string unitId, IAdMediation& mediation,
          IPreBid& preBid, std::function<void()> prepare = {});
    ~MaxAd() override { _timer.Cancel(); }

    bool IsAvailable() const { return _isAvailable; }
    void Load();

    // Banners raise OnAdShow and OnAdHide at once, videos when IAdMediation reports them.
    void ShowVideo(const std::string& placement);
    void ReportStart(const std::string& placement);
    void ShowBanner(const std::string& placement);
    void HideBanner();

private:
    /// The state of the latest request to show a video.
    enum class Phase { None, Asked, Seen, Answered };

    void OnLoaded(const IAdMediation::Ad& ad) override;
    void OnLoadFailed(const std::string& message, const std::string& info) override;
    void OnDisplayed() override;
    void OnDisplayFailed(const std::string& error) override;
    void OnRewarded(const IAdMediation::Ad& ad) override;
    void OnHidden(const IAdMediation::Ad& ad) override;
    void OnClicked(const IAdMediation::Ad& ad) override;
    void OnRevenuePaid(const IAdMediation::Ad& ad) override;

    void RequestBidAndLoad();
    void GiveUpLoading();
    int GetShowDelay() const;
    void ReportHide(AdActionResultType result, const IAdMediation::Ad& ad);
    void CallAfter(engine::Task<> time, void (MaxAd::*method)());
    engine::Task<> Wait(engine::Task<> time, void (MaxAd::*method)());

    EventAdsImplementor& _module;
    const IPreBid::Slot _slot;
    const std::string _unitId;
    IAdMediation& _mediation;
    IPreBid& _preBid;
    const std::function<void()> _prepare;
    bool _isAvailable = false;
    bool _isFirstLoad = true;
    int _retryAttempt = 0;
    double _requestTime = 0;
    double _responseTime = 0;
    std::map<std::string, std::string> _adData;  // Details of the loaded advertisement.
    Phase _phase = Phase::None;
    bool _isWatched = false;
    engine::CancelToken _timer;  // Cancels the current wait for an answer or for the next load.
};

}
