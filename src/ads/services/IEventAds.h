#pragma once

#include "ads/services/AdReport.h"
#include "engine/core/Event.h"
#include "services/analytics/AdRevenue.h"

namespace GameFlow {

class IAdvertisingService;

/// What a service tells of one kind of advertisement. All is told on the main thread and, but for
/// OnAdStarted, never while it is being asked to show one.
class IEventAds {
public:
    engine::Event<const AdReport&> OnAdRespond;  ///< Watched: there is one to show. Error: there is none.
    engine::Event<const AdReport&> OnAdStarted;  ///< It was asked to appear.
    engine::Event<const AdReport&> OnAdShow;     ///< It can be seen, or has failed to appear.
    engine::Event<const AdReport&> OnAdHide;     ///< How it ended, once for each that could be seen.
    engine::Event<const AdReport&> OnAdClick;
    engine::Event<const AdRevenue&> OnAdRevenuePaidEvent;

    /// The same money once more, for those who want to know where it comes from: the service, the kind, a
    /// JSON text about the advertisement, its id, and US dollars.
    engine::Event<const IAdvertisingService&, AdModule, const std::string&, const std::string&, float>
        OnImpressionDataReceive;

    virtual ~IEventAds() = default;
    virtual AdModule GetAdModule() const = 0;
};

}
