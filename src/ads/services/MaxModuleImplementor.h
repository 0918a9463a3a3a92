#pragma once

#include "ads/mediation/IAdMediation.h"
#include "ads/mediation/IPreBid.h"
#include "ads/services/EventAdsImplementor.h"
#include "engine/core/Task.h"

namespace GameFlow {

/// Full-screen advertisements of one kind, as the mediation has them. The next one is loaded whenever one has
/// ended. Where there is none, it is asked again and again, but less and less often. A mediation that falls
/// silent counts as having failed, so that nobody waits for it.
class MaxModuleImplementor : public EventAdsImplementor, protected IAdMediation::Listener {
public:
    // Seconds until silence counts as failure.
    static constexpr double LongestLoad = 60;
    static constexpr double LongestStart = 10;
    static constexpr double LongestFilm = 120;

    MaxModuleImplementor(IPreBid::Slot slot, std::string unitId, IAdMediation& mediation, IPreBid& preBid);
    ~MaxModuleImplementor() override { _timer.Cancel(); }

    void Load();
    void Show(const std::string& placement) override;

protected:
    void OnLoaded(const IAdMediation::Ad& ad) override;
    void OnLoadFailed(const std::string& error) override;
    void OnDisplayed() override;
    void OnDisplayFailed(const std::string& error) override;
    void OnRewarded(const IAdMediation::Ad& ad) override;
    void OnHidden(const IAdMediation::Ad& ad) override;
    void OnClicked(const IAdMediation::Ad& ad) override;
    void OnRevenuePaid(const IAdMediation::Ad& ad) override;

    int GetShowDelay() const;

    const IPreBid::Slot _slot;
    const std::string _unitId;
    IAdMediation& _mediation;

private:
    /// What has become of the request to show one.
    enum class Phase { None, Asked, Seen, Answered };

    void RequestBidAndLoad();
    void GiveUp();
    void ReportHide(AdActionResultType result, const IAdMediation::Ad& ad);
    void CallAfter(double seconds, void (MaxModuleImplementor::*method)());
    engine::Task<> Wait(double seconds, void (MaxModuleImplementor::*method)());

    IPreBid& _preBid;
    bool _isFirstLoad = true;
    int _retryAttempt = 0;
    double _requestTime = 0;
    double _responseTime = 0;
    std::map<std::string, std::string> _adData;  // Of the one that is loaded.
    Phase _phase = Phase::None;
    bool _isWatched = false;
    engine::CancelToken _timer;  // Ends the present wait.
};

}
