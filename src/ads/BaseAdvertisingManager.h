#pragma once

#include "ads/AdvertisingManagerSettings.h"
#include "ads/controllers/BannerController.h"
#include "ads/controllers/FullScreenAdController.h"
#include "ads/placements/AdPlacementsController.h"
#include "foundation/ServicesInitializer.h"

namespace GameFlow {

/// Shows an advertisement of any kind if the moment is right for it, and answers every request.
class BaseAdvertisingManager : public ServicesInitializer {
    FIELDS(BaseAdvertisingManager, ServicesInitializer)

public:
    using Callback = AdvertisingController::Callback;

    // What becomes of each advertisement, with its moment of the game.
    Event<AdModule> OnAdBeforeShow;
    Event<const AdReport&> OnAdRespond;
    Event<const AdReport&> OnAdStarted;
    Event<const AdReport&> OnAdShow;
    Event<const AdReport&> OnAdHide;
    Event<const AdReport&> OnAdClick;

    BaseAdvertisingManager();

    /// Whether it is shown, and how it ended, is told by the callback.
    virtual void TryShowAdByModule(AdModule module, const std::string& placement, Callback callback = {});

    /// Only the strip can be hidden; whoever watches a film closes it.
    void TryHideAdByModule(AdModule module, const Callback& callback = {});

    bool IsAdModuleByPlacementAvailable(AdModule module, const std::string& placement);

    /// The same, as if there were a network.
    bool IsAdModuleByPlacementAvailableByParams(AdModule module, const std::string& placement) const;

    /// A kind is not shown as long as there is a reason against it.
    void LockAd(AdModule module, const std::string& reason);
    void UnlockAd(AdModule module, const std::string& reason);

    bool IsFullScreenAdShowing() const;

protected:
    /// Throws if a moment names something that does not exist.
    Task<> Start(const AdvertisingManagerSettings& settings);

    // Conditions and moments that are always there; those of a base come first.
    virtual void FillPreDefinedAvailabilityParameters();
    virtual void FillPreDefinedPlacements() {}

    // What happens to an advertisement, from the request on.
    virtual void AdShown(AdModule, const std::string&) {}
    virtual void Controller_OnAdRespond(const AdReport& report);
    virtual void Controller_OnAdStarted(const AdReport& report) { OnAdStarted(report); }
    virtual void Controller_OnAdShow(const AdReport& report) { OnAdShow(report); }
    virtual void Controller_OnAdHide(const AdReport& report);
    virtual void Controller_OnAdClick(const AdReport& report) { OnAdClick(report); }

    /// Whether there is one to show, and nothing in its way.
    bool IsReady(AdModule module) const;

    AdAvailabilityParametersLib availabilityParametersLib;
    AdPlacementsController adPlacementsController;

private:
    void Construct(CommonEvents* commonEvents) { _commonEvents = commonEvents; }
    void ShowAdByModule(AdModule module, const std::string& placement, Callback callback);
    void UpdateBannerVisibility();
    const AdvertisingController* FindController(AdModule module) const;

    FullScreenAdController _interstitialController{AdModule::Interstitial, *this};
    FullScreenAdController _rewardedVideoController{AdModule::Rewarded, *this};
    BannerController _bannerController{AdModule::Banner, *this};
    CommonEvents* _commonEvents = nullptr;  // Null where nobody has started them.
    std::map<AdModule, std::vector<std::string>> _lockAdReasons;
    bool _isNeedShowBanner = false;
};

}
