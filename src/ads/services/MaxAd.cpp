/*
 * Runs the cycle of one advertisement: load, show, end, load again. Load asks the mediation, in
 * some cases after a bid from IPreBid, and the answer arrives in OnLoaded or OnLoadFailed. For a
 * video, _phase goes from None to Asked in ShowVideo, then usually to Seen and Answered, and back
 * to None at the end; the callbacks use it to drop reports that don't fit, so that a video raises
 * OnAdHide once. One timer serves both the limit on a load and the pause before a retry.
 */
#include "ads/services/MaxAd.h"

#include "ads/AdModule.h"
#include "ads/services/MaxUtils.h"
#include "engine/core/Time.h"
#include "engine/core/Wait.h"
#include "foundation/CustomDebug.h"

#include <algorithm>
#include <cmath>
#include <utility>

namespace GameFlow {

namespace {

int GetMillisecondsSince(double time) {
    // RealNow counts seconds, so 1.2346 seconds become 1235 milliseconds.
    return int(std::nearbyint((engine::Time::RealNow() - time) * 1000));
}

std::map<std::string, std::string> ExtractInfo(const IAdMediation::Ad& ad) {
    return {{"network", ad.networkName}, {"creo_id", ad.creativeIdentifier}};
}

}

MaxAd::MaxAd(EventAdsImplementor& module, IPreBid::Slot slot, std::string unitId, IAdMediation& mediation,
             IPreBid& preBid, std::function<void()> prepare)
    : _module(module),
      _slot(std::move(slot)),
      _unitId(std::move(unitId)),
      _mediation(mediation),
      _preBid(preBid),
      _prepare(std::move(prepare)) {
    // From here on the mediation calls this object, so the members it uses are set first.
    _mediation.SetListener(_slot.module, *this);
}

void MaxAd::Load() {
    CustomDebug::Log("Load the advertisement " + _unitId);
    _isAvailable = false;
    _requestTime = engine::Time::RealNow();
    // Started before the bid is requested, so the limit covers the bid and the load together. It
    // also replaces a pending retry.
    CallAfter(engine::RealSeconds(LongestLoad), &MaxAd::GiveUpLoading);
    if (_prepare)
        _prepare();
    const bool isFirstLoad = std::exchange(_isFirstLoad, false);
    // Videos ask for a bid only at their first load, banners at each one.
    if (isFirstLoad || _slot.module == AdModule::Banner)
        return RequestBidAndLoad();
    _mediation.Load(_slot.module, _unitId);
}

void MaxAd::RequestBidAndLoad() {
    _preBid.Discard(_slot);
    // The load starts only in this callback. A failed bid doesn't stop it: the error is passed to
    // the mediation instead of an offer.
    _preBid.Request(_slot, [this](const IPreBid::Answer& answer) {
        _mediation.SetExtraParameter(_slot.module, _unitId,
                                     answer.isOffer ? "pre_bid_response" : "pre_bid_error", answer.text);
        _mediation.Load(_slot.module, _unitId);
    });
}

// Ignores late answers while a video is shown: the next video is loaded after its end.
void MaxAd::OnLoaded(const IAdMediation::Ad& ad) {
    if (_phase != Phase::None)
        return;
    // Ends the wait for an answer, or the pause before a retry if the answer came after the load
    // had been given up.
    _timer.Cancel();
    _isAvailable = true;
    _responseTime = engine::Time::RealNow();
    _retryAttempt = 0;
    _adData = ExtractInfo(ad);
    _module.Invoke_OnAdRespond({.delay = GetMillisecondsSince(_requestTime), .adIdentifier = _unitId});
}

void MaxAd::OnLoadFailed(const std::string& message, const std::string& info) {
    constexpr int LongestWait = 6;  // An exponent: the longest pause is 2 to the power of 6 = 64 seconds.
    if (_phase != Phase::None)
        return;
    _responseTime = engine::Time::RealNow();
    // Failures in a row give pauses of 2, 4, 8, 16, 32 and then 64 seconds; a successful load
    // starts again at 2.
    _retryAttempt = std::min(_retryAttempt + 1, LongestWait);
    // Also replaces the limit on the load, so one failure isn't followed by a second from
    // GiveUpLoading.
    CallAfter(engine::Seconds(std::exp2(_retryAttempt)), &MaxAd::Load);
    _module.Invoke_OnAdRespond({.result = AdActionResultType::Error,
                                .delay = GetMillisecondsSince(_requestTime),
                                .error = message + " Info: " + info,
                                .adIdentifier = _unitId});
}

void MaxAd::ShowVideo(const std::string& placement) {
    CustomDebug::Log("Show the advertisement " + _unitId);
    _isAvailable = false;
    _isWatched = false;
    // Set before Show, because OnDisplayed and OnDisplayFailed ignore reports for a video that
    // wasn't asked for.
    _phase = Phase::Asked;
    _mediation.Show(_slot.module, _unitId, placement);
}

void MaxAd::ReportStart(const std::string& placement) {
    _module.Invoke_OnAdStarted({.delay = GetShowDelay(), .adIdentifier = placement, .data = _adData});
}

// Leaves _phase at None, so answers to loads are still accepted while the banner is visible, and
// OnDisplayed doesn't raise OnAdShow a second time.
void MaxAd::ShowBanner(const std::string& placement) {
    _mediation.Show(AdModule::Banner, _unitId, placement);
    _module.Invoke_OnAdShow({.delay = GetShowDelay(), .adIdentifier = _unitId});
}

void MaxAd::HideBanner() {
    _mediation.HideBanner(_unitId);
    _module.Invoke_OnAdHide({.adIdentifier = _unitId});
}

int MaxAd::GetShowDelay() const {
    return GetMillisecondsSince(_responseTime);
}

void MaxAd::OnDisplayed() {
    // A report that comes after the reward is dropped, as OnAdHide has already been raised.
    if (_phase != Phase::Asked)
        return;
    _phase = Phase::Seen;
    _module.Invoke_OnAdShow({.delay = GetShowDelay(), .adIdentifier = _unitId});
}

void MaxAd::OnDisplayFailed(const std::string& error) {
    if (_phase != Phase::Asked && _phase != Phase::Answered)
        return;
    // The phase has to be None before Load, or the answer to the new load would be ignored. After
    // a reward the next video is still loaded, but no error is raised, because listeners already
    // have their result.
    const Phase phase = std::exchange(_phase, Phase::None);
    Load();
    if (phase == Phase::Asked)
        _module.Invoke_OnAdShow({.result = AdActionResultType::Error,
                                 .delay = GetShowDelay(),
                                 .error = error,
                                 .adIdentifier = _unitId});
}

// The player gets the reward now, even if the video is still open, or not yet reported as visible.
void MaxAd::OnRewarded(const IAdMediation::Ad& ad) {
    if (_phase != Phase::Asked && _phase != Phase::Seen)
        return;
    // Tells OnHidden that the result is out, so closing the video only loads the next one.
    _phase = Phase::Answered;
    ReportHide(AdActionResultType::Watched, ad);
}

void MaxAd::OnHidden(const IAdMediation::Ad& ad) {
    // A second report of the end finds None and returns, so it neither loads nor reports again.
    const Phase phase = std::exchange(_phase, Phase::None);
    if (phase == Phase::None)
        return;
    Load();
    // A rewarded video closed without a reward gives Canceled. An interstitial gives Watched if
    // its revenue was reported before it closed.
    if (phase != Phase::Answered)
        ReportHide(_isWatched ? AdActionResultType::Watched : AdActionResultType::Canceled, ad);
}

void MaxAd::ReportHide(AdActionResultType result, const IAdMediation::Ad& ad) {
    _module.Invoke_OnAdHide({.result = result, .adIdentifier = _unitId, .data = ExtractInfo(ad)});
}

void MaxAd::OnClicked(const IAdMediation::Ad& ad) {
    _module.Invoke_OnAdClick({.adIdentifier = _unitId, .data = ExtractInfo(ad)});
}

void MaxAd::OnRevenuePaid(const IAdMediation::Ad& ad) {
    // Interstitials have no reward to wait for, so being paid counts as watched; OnHidden reads
    // this flag.
    if (_slot.module == AdModule::Interstitial)
        _isWatched = true;
    _module.Invoke_OnAdRevenuePaidEvent({ad.revenue, ad.networkName, _unitId, ad.format});
    _module.Invoke_OnImpressionDataReceive(MaxUtils::GetRevenueInfo(_slot.module, _unitId, ad, _mediation),
                                           _unitId, float(ad.revenue));
}

// Treats silence as a failed load, so it gets the same pause and retry as a real failure.
void MaxAd::GiveUpLoading() {
    OnLoadFailed("The mediation does not answer", "none");
}

void MaxAd::CallAfter(engine::Task<> time, void (MaxAd::*method)()) {
    // The old token is swapped for a fresh one before it is cancelled, so the new wait has its own
    // token and replaces the earlier one.
    std::exchange(_timer, {}).Cancel();
    _timer.Add(Wait(std::move(time), method));
}

engine::Task<> MaxAd::Wait(engine::Task<> time, void (MaxAd::*method)()) {
    // Cancelling the token during this wait keeps the method from being called.
    co_await time;
    (this->*method)();
}

}
