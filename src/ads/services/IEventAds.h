#pragma once

#include "ads/services/AdReport.h"
#include "engine/core/Event.h"
#include "services/analytics/AdRevenue.h"

namespace GameFlow {

class IAdvertisingService;

/// The events of one kind of advertisement of a service. They are raised on the main thread. During the call
/// that shows a video, only OnAdStarted may be raised.
class IEventAds {
public:
    /// The answer to a request to load: Watched if an advertisement is loaded, Error if there is none.
    engine::Event<const AdReport&> OnAdRespond;
    /// Raised when the service is asked to show a video.
    engine::Event<const AdReport&> OnAdStarted;
    /// Raised when an advertisement is visible, or couldn't be shown.
    engine::Event<const AdReport&> OnAdShow;
    /// Raised when an advertisement ends, or already when its reward is earned.
    engine::Event<const AdReport&> OnAdHide;
    engine::Event<const AdReport&> OnAdClick;
    engine::Event<const AdRevenue&> OnAdRevenuePaidEvent;

    /// Raised together with OnAdRevenuePaidEvent, with more details: the service, the kind, a JSON text about
    /// the advertisement, its id, and the revenue in US dollars.
    engine::Event<const IAdvertisingService&, AdModule, const std::string&, const std::string&, float>
        OnImpressionDataReceive;

    virtual ~IEventAds() = default;
    virtual AdModule GetAdModule() const = 0;
};

}
