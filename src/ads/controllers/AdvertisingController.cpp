/*
 * Keeps the state of one kind of advertisement and stands between its services and the rest of
 * advertising. Initialize subscribes to the services, and each joins _startedServices once it
 * reports success. BeginFullScreen stores the placement and callback of a request; reports from
 * the services then get that placement and are passed on through this class's own events. Answer
 * gives the result to the stored callback after a failed show or at the end. Initialize must come
 * first, since analytics need the tracker it sets.
 */
#include "ads/controllers/AdvertisingController.h"

#include "ads/placements/AdAvailabilityErrorType.h"
#include "ads/services/AdAnalyticsTracker.h"
#include "foundation/CustomDebug.h"

#include <stdexcept>
#include <utility>

namespace GameFlow {

namespace {

// The order of these values fixes the numbers in the formats: {0} is the service, {5} the delay. A
// format may leave some out.
void Log(const char* format, const std::string& service, const AdReport& report) {
    CustomDebug::LogFormat(format,
                           {service, std::string(NameOf(report.module)), report.adIdentifier,
                            std::string(NameOf(report.result)), report.error, std::to_string(report.delay)});
}

}

void AdvertisingControllerBase::Initialize(const std::vector<std::shared_ptr<IAdvertisingService>>& services,
                                           const AdAnalyticsTracker& analyticsTracker) {
    // Only the address is kept, so the tracker must outlive this controller.
    _analyticsTracker = &analyticsTracker;
    for (const auto& service : services) {
        IEventAds* events = FindEvents(*service);
        if (!events)
            continue;
        SubscribeOnServiceEvents(*events, service->GetServiceName());
        // The handler is stored in the service's own event. A shared pointer in it would make the
        // service own itself and keep it alive. After a failed start the handler stays, so a later
        // success still counts.
        service->OnServiceInitialized.Add(this, [this, weakService = std::weak_ptr(service)](
                                                    IInitializable& reporter, InitializationStatus status) {
            if (status != InitializationStatus::Success)
                return;
            reporter.OnServiceInitialized.RemoveAll(this);
            _startedServices.push_back(weakService.lock());
        });
    }
}

void AdvertisingControllerBase::SubscribeOnServiceEvents(IEventAds& events, const std::string& service) {
    // The handlers run after this function has returned, so they copy what they need. Each takes
    // its report by value, which lets it fill in the placement without changing the service's
    // report.
    const auto relay = [&](auto& from, const char* message, auto handle) {
        from.Add(
            this,
            [this, service, message, handle](AdReport report) {
                report.placement = _advertisingPlacement;
                if (message)
                    Log(message, service, report);
                handle(report);
            });
    };
    relay(
        events.OnAdRespond,
        "On {0} AdRespond: AdType = {1}; AdId = {2}; Result = {3}; Error: {4}; Delay = {5}",
        [this](const AdReport& report) { OnAdRespond(report); });
    relay(
        events.OnAdStarted, nullptr, [this](const AdReport& report) { OnAdStarted(report); });
    relay(
        events.OnAdShow, "On {0} AdShow: AdType = {1}; AdId = {2}; Result = {3}; Error: {4}; Delay = {5}",
        [this](const AdReport& report) { AdvertisingService_OnAdShow(report); });
    relay(
        events.OnAdHide, "On {0} AdHide: AdType = {1}; AdId = {2}; Result = {3}; Error: {4};",
        [this](const AdReport& report) { AdvertisingService_OnAdHide(report); });
    relay(events.OnAdClick, "On {0} AdClick: AdType = {1}; AdId = {2};",
          [this](const AdReport& report) { OnAdClick(report); });
    // The call through this member pointer is virtual, so a derived class's override receives the
    // revenue.
    events.OnAdRevenuePaidEvent.Add(this, &AdvertisingControllerBase::OnAdRevenuePaidEvent);
    events.OnImpressionDataReceive.Add(
        this, [this](const IAdvertisingService& from, AdModule module, const std::string& impression,
                     const std::string& adIdentifier, float revenue) {
            _analyticsTracker->SendImpressionDataReceive(from, module, impression, adIdentifier, revenue);
            CustomDebug::LogFormat("On {0} ImpressionDataReceive: AdType = {1}; AdId = {2};",
                                   {from.GetServiceName(), std::string(NameOf(module)), adIdentifier});
        });
}

void AdvertisingControllerBase::OnAdRevenuePaidEvent(const AdRevenue& revenue) {
    _analyticsTracker->SendAdRevenue(revenue);
}

void AdvertisingControllerBase::ReportVideoRevenue(const AdRevenue& revenue) {
    _analyticsTracker->SendVideoRevenue(_module, revenue);
    _analyticsTracker->SendAdRevenue(revenue);
}

void AdvertisingControllerBase::SendAdAvailableEvent(const std::string& placement,
                                                     const std::string& error) const {
    _analyticsTracker->SendAdAvailable(_module, placement, error);
}

bool AdvertisingControllerBase::BeginFullScreen(const std::string& placement, Callback callback,
                                                bool isAvailable) {
    // A refusal must leave the stored placement and callback alone: they belong to the video that
    // is still running, which would otherwise lose its answer.
    if (_isShowing || _startedServices.empty()) {
        if (callback)
            callback(AdActionResultType::Not_Available);
        return false;
    }
    _advertisingPlacement = placement;
    _advertisingHideCallback = std::move(callback);
    SendAdAvailableEvent(placement, isAvailable ? "" : AdAvailabilityErrorType::NoAdAvailable);
    // Set before the service is asked to show anything, so a failure reported during that request
    // can still clear it.
    _isShowing = isAvailable;
    if (!isAvailable)
        Answer(AdActionResultType::Not_Available);
    return isAvailable;
}

// Answers the callback passed in, not the stored one, which still waits for the service's report.
void AdvertisingControllerBase::GiveUpFullScreen(const Callback& callback, const char* error) {
    _isShowing = false;
    if (callback)
        callback(AdActionResultType::Error);
    throw std::logic_error(error);
}

void AdvertisingControllerBase::Answer(AdActionResultType result) {
    // The stored callback is emptied before the call. A second report then finds nothing to
    // answer, and a callback that starts a new request doesn't lose the one it has just stored.
    if (const Callback callback = std::exchange(_advertisingHideCallback, nullptr))
        callback(result);
}

void AdvertisingControllerBase::AdvertisingService_OnAdShow(const AdReport& report) {
    // A video that failed to appear is answered now. Other results leave the callback waiting for
    // AdvertisingService_OnAdHide.
    if (report.result == AdActionResultType::Error) {
        _isShowing = false;
        Answer(AdActionResultType::Error);
    }
    OnAdShow(report);
}

void AdvertisingControllerBase::AdvertisingService_OnAdHide(const AdReport& report) {
    // Cleared first, so that a listener or the callback can already request the next video.
    _isShowing = false;
    OnAdHide(report);
    Answer(report.result);
}

}
