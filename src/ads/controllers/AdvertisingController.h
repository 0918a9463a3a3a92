#pragma once

#include "ads/services/AdReport.h"
#include "engine/core/Event.h"

#include <functional>
#include <memory>
#include <vector>

namespace GameFlow {

class CommonEvents;
class EventAdsImplementor;
class IAdvertisingService;
class ServicesInitializer;
struct AdRevenue;

/// Stands between the game and all services that have one kind of advertisement. The service that started
/// first is asked first; the next one shows what it has if the first has nothing.
class AdvertisingController {
public:
    using Callback = std::function<void(AdActionResultType)>;

    // What services tell, with the moment of the game for which it was.
    engine::Event<const AdReport&> OnAdRespond;
    engine::Event<const AdReport&> OnAdStarted;
    engine::Event<const AdReport&> OnAdShow;
    engine::Event<const AdReport&> OnAdHide;
    engine::Event<const AdReport&> OnAdClick;

    /// Only services that have started are asked for anything.
    AdvertisingController(AdModule module, const ServicesInitializer& startedServices)
        : _module(module), _startedServices(startedServices) {}
    AdvertisingController(const AdvertisingController&) = delete;
    virtual ~AdvertisingController() = default;

    /// Without reports nobody hears what was earned.
    void Initialize(const std::vector<std::shared_ptr<IAdvertisingService>>& services, CommonEvents* reports);

    AdModule GetAdModule() const { return _module; }
    bool IsShowing() const { return _isShowing; }
    bool IsAvailable() const { return FindAvailable(); }

    /// That of the latest request.
    const std::string& GetAdvertisingPlacement() const { return _advertisingPlacement; }

protected:
    /// Who has something to show now, or null.
    EventAdsImplementor* FindAvailable() const;

    void Answer(AdActionResultType result);

    CommonEvents* _reports = nullptr;
    std::string _advertisingPlacement = "EMPTY_PLACEMENT";
    Callback _advertisingHideCallback;  // Waits for the answer, which comes once.
    bool _isShowing = false;

private:
    void SubscribeOnServiceEvents(EventAdsImplementor& service, const std::string& name);
    void AdvertisingService_OnAdShow(const AdReport& report);
    void AdvertisingService_OnAdHide(const AdReport& report);
    void AdvertisingService_OnAdRevenuePaid(const AdRevenue& revenue) const;
    AdReport AddPlacement(AdReport report) const;

    const AdModule _module;
    const ServicesInitializer& _startedServices;
};

}
