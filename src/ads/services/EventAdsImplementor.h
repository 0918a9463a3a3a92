#pragma once

#include "ads/services/AdReport.h"
#include "engine/core/Event.h"
#include "services/analytics/AdRevenue.h"

namespace GameFlow {

/// One kind of advertisement of one service. All is told on the main thread and, but for OnAdStarted, never
/// inside of Show.
class EventAdsImplementor {
public:
    engine::Event<const AdReport&> OnAdRespond;  ///< Watched: there is one to show. Error: there is none.
    engine::Event<const AdReport&> OnAdStarted;  ///< It was asked to appear.
    engine::Event<const AdReport&> OnAdShow;     ///< It can be seen, or has failed to appear.
    engine::Event<const AdReport&> OnAdHide;     ///< How it ended, once for each that could be seen.
    engine::Event<const AdReport&> OnAdClick;
    engine::Event<const AdRevenue&> OnAdRevenuePaidEvent;

    explicit EventAdsImplementor(AdModule module) : _module(module) {}
    virtual ~EventAdsImplementor() = default;

    AdModule GetAdModule() const { return _module; }

    /// Whether there is one to show at once.
    bool IsAvailable() const { return _isAvailable; }

    virtual void Show(const std::string& placement) = 0;
    virtual void Hide() {}  ///< Only strips can be hidden.

protected:
    bool _isAvailable = false;

private:
    AdModule _module;
};

}
