#pragma once

#include "ads/AdvertisingManagerSettings.h"
#include "ads/controllers/BannerController.h"
#include "ads/controllers/CrossPromoController.h"
#include "ads/controllers/InterstitialController.h"
#include "ads/controllers/RewardedVideoController.h"
#include "ads/placements/AdPlacementsController.h"
#include "ads/services/AdAnalyticsTracker.h"
#include "engine/core/TypeName.h"
#include "foundation/ServicesInitializer.h"
#include "foundation/SingletonComponent.h"

#include <typeinfo>

namespace GameFlow {

/// Shows advertisements of all kinds if the conditions of their placement hold.
class BaseAdvertisingManager : public SingletonComponent<BaseAdvertisingManager, ServicesInitializer> {
    FIELDS(BaseAdvertisingManager, ServicesInitializer)

public:
    using Callback = AdvertisingControllerBase::Callback;

    // Raised for advertisements of all kinds. AdReport says for which kind and placement.
    Event<AdModule> OnAdBeforeShow;
    Event<const AdReport&> OnAdRespond;
    Event<const AdReport&> OnAdStarted;
    Event<const AdReport&> OnAdShow;
    Event<const AdReport&> OnAdHide;
    Event<const AdReport&> OnAdClick;

    BaseAdvertisingManager();

    /// Shows an advertisement if the conditions of the placement hold. The callback gets the result.
    virtual void TryShowAdByModule(AdModule module, const std::string& placement, Callback callback = {});

    /// Shows an advertisement without checking the conditions of the placement, except for banners.
    void ShowAdByModule(AdModule module, const std::string& placement, Callback callback = {});

    /// Hides the banner. Only the player can close a video: for videos this function stops waiting for the
    /// end, calls back with Error and throws.
    void TryHideAdByModule(AdModule module, const Callback& callback = {});

    bool IsAdModuleByPlacementAvailable(AdModule module, const std::string& placement);

    /// Like IsAdModuleByPlacementAvailable, but if there is no network, no advertisement needs to be loaded.
    bool IsAdModuleByPlacementAvailableByParams(AdModule module, const std::string& placement) const;

    /// A kind of advertisement that was locked for several reasons must be unlocked with each of them.
    void LockAd(AdModule module, const std::string& reason);
    void UnlockAd(AdModule module, const std::string& reason);

    bool IsFullScreenAdShowing() const;
    bool IsBannerShowing() const { return _bannerController.IsShowing(); }

    // Whether an advertisement is loaded and may be shown now.
    bool IsInterstitialAvailable() const;
    bool IsRewardedVideoAvailable() const;
    bool IsBannerAvailable() const;
    bool IsCrossPromoInterstitialAvailable();

    /// Returns the started service of exactly this class, or null.
    template<typename T>
    std::shared_ptr<T> GetService() const {
        return std::dynamic_pointer_cast<T>(FindService(typeid(T), engine::FullNameOf<T>()));
    }

protected:
    /// Starts advertising. Throws if a placement names a condition or a parent that doesn't exist.
    Task<> Start(const AdvertisingManagerSettings& settings);

    // Add the conditions and placements that always exist. Overrides call the base class first.
    virtual void FillPreDefinedAvailabilityParameters();
    virtual void FillPreDefinedPlacements();
    void AddPlacement(const AdPlacementModel& placement);

    // The steps of an advertisement, from the request to the end. All except AdShown raise their event.
    // Despite its name, AdShown is called right after the request for a video, always with Watched.
    virtual void AdShown(AdModule, AdActionResultType, const std::string&) {}
    virtual void Controller_OnAdRespond(const AdReport& report);
    virtual void Controller_OnAdStarted(const AdReport& report) { OnAdStarted(report); }
    virtual void Controller_OnAdShow(const AdReport& report) { OnAdShow(report); }
    virtual void Controller_OnAdHide(const AdReport& report);
    virtual void Controller_OnAdClick(const AdReport& report) { OnAdClick(report); }

    void AvailableServices_OnCollectionChanged(const std::vector<Service>& services) override;

    AdAvailabilityParametersLib availabilityParametersLib;
    AdPlacementsController adPlacementsController;

private:
    void Construct(CommonEvents* commonEvents) { _analyticsTracker = AdAnalyticsTracker(commonEvents); }
    void UpdateBannerVisibility(Callback callback = {});
    bool MayShow(AdModule module) const;
    static bool IsImplemented(AdModule module);
    bool CanHavePlacement(AdModule module) const;
    Service FindService(const std::type_info& type, std::string_view name) const;

    AdAnalyticsTracker _analyticsTracker;
    InterstitialController _interstitialController;
    RewardedVideoController _rewardedVideoController;
    BannerController _bannerController;
    CrossPromoController _crossPromoController;
    std::map<AdModule, std::vector<std::string>> _lockAdReasons = {
        {AdModule::Banner, {}}, {AdModule::Interstitial, {}}, {AdModule::Rewarded, {}}};
    bool _isNeedShowBanner = false;
};

}
