#pragma once

#include "ads/services/IAdvertisingService.h"
#include "ads/services/IEventAds.h"

#include <functional>
#include <memory>
#include <vector>

namespace GameFlow {

class AdAnalyticsTracker;

/// What controllers of all kinds have in common.
class AdvertisingControllerBase {
public:
    using Callback = std::function<void(AdActionResultType)>;

    // What services tell, with the moment of the game for which it was.
    engine::Event<const AdReport&> OnAdRespond;
    engine::Event<const AdReport&> OnAdStarted;
    engine::Event<const AdReport&> OnAdShow;
    engine::Event<const AdReport&> OnAdHide;
    engine::Event<const AdReport&> OnAdClick;

    explicit AdvertisingControllerBase(AdModule module) : _module(module) {}
    AdvertisingControllerBase(const AdvertisingControllerBase&) = delete;
    virtual ~AdvertisingControllerBase() = default;

    /// From now on it asks each of them that reports a success for what it has.
    void Initialize(const std::vector<std::shared_ptr<IAdvertisingService>>& services,
                    const AdAnalyticsTracker& analyticsTracker);

    bool IsShowing() const { return _isShowing; }

    /// That of the latest request.
    const std::string& GetAdvertisingPlacement() const { return _advertisingPlacement; }
    void SetAdvertisingPlacement(const std::string& placement) { _advertisingPlacement = placement; }

    /// Reports whether there was one for that moment of the game.
    void SendAdAvailableEvent(const std::string& placement, const std::string& error) const;

protected:
    virtual IEventAds* FindEvents(const IAdvertisingService& service) const = 0;
    virtual void OnAdRevenuePaidEvent(const AdRevenue& revenue);
    virtual void AdvertisingService_OnAdShow(const AdReport& report);

    /// Tells also those who hear only of films.
    void ReportFilmRevenue(const AdRevenue& revenue);

    /// Whether a film may begin. If not, the callback has had its answer.
    bool BeginFullScreen(const std::string& placement, Callback callback, bool isAvailable);

    /// Players end films, not the game: this only gives up waiting for it, and throws the error.
    void GiveUpFullScreen(const Callback& callback, const char* error);

    void Answer(AdActionResultType result);

    std::string _advertisingPlacement = "EMPTY_PLACEMENT";
    Callback _advertisingHideCallback;  // Waits for the answer, which comes once.
    bool _isShowing = false;

    /// Those that have this kind, in the order in which they started.
    std::vector<std::shared_ptr<IAdvertisingService>> _startedServices;

private:
    void SubscribeOnServiceEvents(IEventAds& events, const std::string& service);
    void AdvertisingService_OnAdHide(const AdReport& report);

    const AdModule _module;
    const AdAnalyticsTracker* _analyticsTracker = nullptr;
};

/// Stands between the game and all services that have one kind of advertisement. The service that started
/// first is asked first; the next one shows what it has if the first has nothing. The interface says what the
/// modules of that kind can do.
template<typename Module, typename Interface>
class AdvertisingController : public AdvertisingControllerBase {
protected:
    using IsReady = bool (Interface::*)() const;
    using ShowAd = void (Interface::*)(const std::string& placement);

    AdvertisingController(AdModule module, IsReady isReady)
        : AdvertisingControllerBase(module), _isReady(isReady) {}

    /// Who has something to show now, or null.
    Module* FindAvailable() const {
        for (const auto& service : _startedServices)
            if (Module* module = FindModule(*service); (module->*_isReady)())
                return module;
        return nullptr;
    }

    /// The first callback hears how it ended, the second one only that a service was asked to show one.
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
