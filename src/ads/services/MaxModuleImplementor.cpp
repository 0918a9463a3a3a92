/*
 * Drives one advertisement unit through loading, showing and loading again, led by the callbacks
 * of the mediation. Load and Show each start a time limit on the one shared timer; if the awaited
 * callback does not come, GiveUp picks the failure that suits the phase. A failed load is tried
 * again after a pause, and the end of a showing starts the next load, so one call of Load keeps
 * the cycle going. The phase also filters out callbacks that come too late.
 */
#include "ads/services/MaxModuleImplementor.h"

#include "engine/core/Time.h"
#include "engine/core/Wait.h"

#include <algorithm>
#include <cmath>
#include <utility>

namespace GameFlow {

namespace {

constexpr const char* NoAnswer = "The mediation does not answer";

// Rounds to the nearest millisecond: 1.2346 seconds give 1235.
int GetMillisecondsSince(double time) {
    return int(std::nearbyint((engine::Time::RealNow() - time) * 1000));
}

std::map<std::string, std::string> ExtractInfo(const IAdMediation::Ad& ad) {
    return {{"network", ad.networkName}, {"creo_id", ad.creativeIdentifier}};
}

}

// The base class is initialised before the members, so it reads slot.module before the slot is
// moved away.
MaxModuleImplementor::MaxModuleImplementor(IPreBid::Slot slot, std::string unitId, IAdMediation& mediation,
                                           IPreBid& preBid)
    : EventAdsImplementor(slot.module),
      _slot(std::move(slot)),
      _unitId(std::move(unitId)),
      _mediation(mediation),
      _preBid(preBid) {
    _mediation.SetListener(GetAdModule(), *this);
}

void MaxModuleImplementor::Load() {
    _isAvailable = false;
    _requestTime = engine::Time::RealNow();
    // Started before the request, so that an answer arriving during the call finds this wait and
    // can cancel it.
    CallAfter(LongestLoad, &MaxModuleImplementor::GiveUp);
    const bool isFirstLoad = std::exchange(_isFirstLoad, false);
    // Banners ask the bidder at every load, the other kinds just at their first. A retry after a
    // failure is no longer a first load.
    if (isFirstLoad || GetAdModule() == AdModule::Banner)
        return RequestBidAndLoad();
    _mediation.Load(GetAdModule(), _unitId);
}

// What the bidder says, and be it nothing, goes to the mediation.
void MaxModuleImplementor::RequestBidAndLoad() {
    _preBid.Request(
        _slot,
        [this](const IPreBid::Answer& answer) {
            // Has to come before Load, which is meant to use this answer.
            _mediation.SetExtraParameter(GetAdModule(), _unitId,
                                         answer.isOffer ? "pre_bid_response" : "pre_bid_error", answer.text);
            _mediation.Load(GetAdModule(), _unitId);
        });
}

void MaxModuleImplementor::OnLoaded(const IAdMediation::Ad& ad) {
    // Otherwise GiveUp would still run after LongestLoad and, finding Phase::None, report a
    // failure for an advertisement that is ready.
    _timer.Cancel();
    _isAvailable = true;
    _responseTime = engine::Time::RealNow();
    _retryAttempt = 0;
    _adData = ExtractInfo(ad);
    OnAdRespond({.delay = GetMillisecondsSince(_requestTime), .adIdentifier = _unitId});
}

void MaxModuleImplementor::OnLoadFailed(const std::string& error) {
    constexpr int LongestWait = 6;  // 64 seconds.
    _responseTime = engine::Time::RealNow();
    // The first failure waits 2 seconds, the next ones 4, 8, 16 and 32, and from the sixth on it
    // stays at 64. A successful load starts the row again.
    _retryAttempt = std::min(_retryAttempt + 1, LongestWait);
    CallAfter(std::exp2(_retryAttempt), &MaxModuleImplementor::Load);
    OnAdRespond({.result = AdActionResultType::Error,
                 .delay = GetMillisecondsSince(_requestTime),
                 .error = error,
                 .adIdentifier = _unitId});
}

void MaxModuleImplementor::Show(const std::string& placement) {
    // A loaded advertisement is used up by one showing, so it stops being available at once.
    _isAvailable = false;
    _isWatched = false;
    _phase = Phase::Asked;
    CallAfter(LongestStart, &MaxModuleImplementor::GiveUp);
    _mediation.Show(GetAdModule(), _unitId, placement);
    OnAdStarted({.delay = GetShowDelay(), .adIdentifier = _unitId, .data = _adData});
}

int MaxModuleImplementor::GetShowDelay() const {
    return GetMillisecondsSince(_responseTime);
}

void MaxModuleImplementor::OnDisplayed() {
    // Passes over a display that is reported after GiveUp has ended the showing, and those of
    // banners, which never enter Phase::Asked.
    if (_phase != Phase::Asked)
        return;
    _phase = Phase::Seen;
    CallAfter(LongestFilm, &MaxModuleImplementor::GiveUp);
    OnAdShow({.delay = GetShowDelay(), .adIdentifier = _unitId});
}

void MaxModuleImplementor::OnDisplayFailed(const std::string& error) {
    if (std::exchange(_phase, Phase::None) != Phase::Asked)
        return;
    Load();
    OnAdShow({.result = AdActionResultType::Error,
              .delay = GetShowDelay(),
              .error = error,
              .adIdentifier = _unitId});
}

// The reward is due now, although the player may go on looking.
void MaxModuleImplementor::OnRewarded(const IAdMediation::Ad& ad) {
    // Needs a showing that has begun and not yet been answered, so a second reward callback for
    // the same showing reports nothing.
    if (_phase != Phase::Seen)
        return;
    _phase = Phase::Answered;
    ReportHide(AdActionResultType::Watched, ad);
}

void MaxModuleImplementor::OnHidden(const IAdMediation::Ad& ad) {
    // Taking the phase out ends the showing, so a repeated callback, or one after GiveUp, returns
    // below without another load.
    const Phase phase = std::exchange(_phase, Phase::None);
    if (phase == Phase::None)
        return;
    Load();
    // After a reward the result is already out. Otherwise an interstitial with paid revenue counts
    // as Watched, and a rewarded one closed early as Canceled.
    if (phase != Phase::Answered)
        ReportHide(_isWatched ? AdActionResultType::Watched : AdActionResultType::Canceled, ad);
}

void MaxModuleImplementor::ReportHide(AdActionResultType result, const IAdMediation::Ad& ad) {
    OnAdHide({.result = result, .adIdentifier = _unitId, .data = ExtractInfo(ad)});
}

void MaxModuleImplementor::OnClicked(const IAdMediation::Ad& ad) {
    OnAdClick({.adIdentifier = _unitId, .data = ExtractInfo(ad)});
}

void MaxModuleImplementor::OnRevenuePaid(const IAdMediation::Ad& ad) {
    // Interstitials count as watched through their payment; for the other kinds a payment says
    // nothing about it.
    if (GetAdModule() == AdModule::Interstitial)
        _isWatched = true;
    OnAdRevenuePaidEvent({ToAnalyticsName(GetAdModule()), ad.revenue, ad.networkName, _unitId, ad.format,
                          _mediation.GetCountryCode()});
}

// The phase tells what the timer was waiting for: with None a load, with Asked the start of a
// showing, with Seen its end. With Answered the result has been reported, so just the next load is
// due.
void MaxModuleImplementor::GiveUp() {
    switch (_phase) {
        case Phase::None:
            return OnLoadFailed(NoAnswer);
        case Phase::Asked:
            return OnDisplayFailed(NoAnswer);
        case Phase::Seen:
            // Must be reset before Load, whose own time limit comes back here and would otherwise
            // be taken for that of a showing.
            _phase = Phase::None;
            Load();
            return ReportHide(AdActionResultType::Error, {});
        case Phase::Answered:
            _phase = Phase::None;
            return Load();
    }
}

void MaxModuleImplementor::CallAfter(double seconds, void (MaxModuleImplementor::*method)()) {
    // At most one wait is pending. The new one goes into a fresh token, since the old token is
    // cancelled.
    std::exchange(_timer, {}).Cancel();
    _timer.Add(Wait(seconds, method));
}

engine::Task<> MaxModuleImplementor::Wait(double seconds, void (MaxModuleImplementor::*method)()) {
    co_await engine::RealSeconds(seconds);
    (this->*method)();
}

}
