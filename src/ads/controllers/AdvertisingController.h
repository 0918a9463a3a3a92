#pragma once

#include "ads/services/IAdvertisingService.h"
#include "ads/services/IEventAds.h"

#include <functional>
#include <memory>
#include <vector>

namespace GameFlow {

class AdAnalyticsTracker;

class AdvertisingControllerBase {
public:
    using Callback = std::function<void(AdActionResultType)>;

    // Raised for the advertisements of all services. AdReport contains the placement.
    engine::Event<const AdReport&> OnAdRespond;
    engine::Event<const AdReport&> OnAdStarted;
    engine::Event<const AdReport&> OnAdShow;
    engine::Event<const AdReport&> OnAdHide;
    engine::Event<const AdReport&> OnAdClick;

    explicit AdvertisingControllerBase(AdModule module) : _module(module) {}
    AdvertisingControllerBase(const AdvertisingControllerBase&) = delete;
    virtual ~AdvertisingControllerBase() = default;

    /// Sets the services that have advertisements. Each one is used as soon as it has started.
    void Initialize(const std::vector<std::shared_ptr<IAdvertisingService>>& services,
                    const AdAnalyticsTracker& analyticsTracker);

    bool IsShowing() const { return _isShowing; }

    /// Returns the placement of the latest request.
    const std::string& GetAdvertisingPlacement() const { return _advertisingPlacement; }
    void SetAdvertisingPlacement(const std::string& placement) { _advertisingPlacement = placement; }

    /// An empty error means that there was an advertisement.
    void SendAdAvailableEvent(const std::string& placement, const std::string& error) const;

protected:
    virtual IEventAds* FindEvents(const IAdvertisingService& service) const = 0;
    virtual void OnAdRevenuePaidEvent(const AdRevenue& revenue);
    virtual void AdvertisingService_OnAdShow(const AdReport& report);

    /// Reports what a video has earned, also to the social network (ISocialNetwork).
    void ReportVideoRevenue(const AdRevenue& revenue);

    /// Prepares a video. Returns false if none can begin now: then the callback already has the answer.
    bool BeginFullScreen(const std::string& placement, Callback callback, bool isAvailable);

    /// Only the player can close a video: calls back with Error, and throws an exception with this text.
    void GiveUpFullScreen(const Callback& callback, const char* error);

    void Answer(AdActionResultType result);

    std::string _advertisingPlacement = "EMPTY_PLACEMENT";
    Callback _advertisingHideCallback;  // Called once with the result of the latest request.
    bool _isShowing = false;

    /// The started services that have this kind of advertisement, in the order in which they started.
    std::vector<std::shared_ptr<IAdvertisingService>> _startedServices;

private:
    void SubscribeOnServiceEvents(IEventAds& events, const std::string& service);
    void AdvertisingService_OnAdHide(const AdReport& report);

    const AdModule _module;
    const AdAnalyticsTracker* _analyticsTracker = nullptr;
};

/// Shows one kind of advertisement. Asks the services in the order in which they started, until one has
/// something to show. Interface declares how a service shows this kind.
template<typename Module, typename Interface>
class AdvertisingController : public AdvertisingControllerBase {
protected:
    using IsReady = bool (Interface::*)() const;
    using ShowAd = void (Interface::*)(const std::string& placement);

    AdvertisingController(AdModule module, IsReady isReady)
        : AdvertisingControllerBase(module), _isReady(isReady) {}

    /// Returns the module of a service that can show an advertisement now, or null.
    Module* FindAvailable() const {
        for (const auto& service : _startedServices)
            if (Module* module = FindModule(*service); (module->*_isReady)())
                return module;
        return nullptr;
    }

    /// Shows a video. callback gets the result. analyticsCallback is called right after the request to a
    /// service, always with Watched.
    void ShowFullScreen(const std::string& placement, Callback callback, const Callback& analyticsCallback,
                        ShowAd showAd) {
        Module* module = FindAvailable();
        if (!BeginFullScreen(placement, std::move(callback), module))
            return;
        (module->*showAd)(placement);
        if (analyticsCallback)
            analyticsCallback(AdActionResultType::Watched);
    }

private:
    static Module* FindModule(const IAdvertisingService& service) {
        for (IEventAds* events : service.GetSupportedAdsModules())
            if (auto* module = dynamic_cast<Module*>(events))
                return module;
        return nullptr;
    }

    IEventAds* FindEvents(const IAdvertisingService& service) const override { return FindModule(service); }

    const IsReady _isReady;
};

}
