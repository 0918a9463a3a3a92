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

/// Shows an advertisement of any kind if the moment is right for it, and answers every request.
class BaseAdvertisingManager : public SingletonComponent<BaseAdvertisingManager, ServicesInitializer> {
    FIELDS(BaseAdvertisingManager, ServicesInitializer)

public:
    using Callback = AdvertisingControllerBase::Callback;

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

    /// The same, whether the moment is right or not.
    void ShowAdByModule(AdModule module, const std::string& placement, Callback callback = {});

    /// Only the strip can be hidden. Whoever watches a film closes it; this gives up waiting for its end.
    void TryHideAdByModule(AdModule module, const Callback& callback = {});

    bool IsAdModuleByPlacementAvailable(AdModule module, const std::string& placement);

    /// The same, as if there were a network.
    bool IsAdModuleByPlacementAvailableByParams(AdModule module, const std::string& placement) const;

    /// A kind is not shown as long as there is a reason against it.
    void LockAd(AdModule module, const std::string& reason);
    void UnlockAd(AdModule module, const std::string& reason);

    bool IsFullScreenAdShowing() const;
    bool IsBannerShowing() const { return _bannerController.IsShowing(); }

    // Whether there is one to show, and nothing in its way.
    bool IsInterstitialAvailable() const;
    bool IsRewardedVideoAvailable() const;
    bool IsBannerAvailable() const;
    bool IsCrossPromoInterstitialAvailable();

    /// The service of exactly that class, or null if it has not started.
    template<typename T>
    std::shared_ptr<T> GetService() const {
        return std::dynamic_pointer_cast<T>(FindService(typeid(T), engine::FullNameOf<T>()));
    }

protected:
    /// Throws if a moment names something that does not exist.
    Task<> Start(const AdvertisingManagerSettings& settings);

    // Conditions and moments that are always there; those of a base come first.
    virtual void FillPreDefinedAvailabilityParameters();
    virtual void FillPreDefinedPlacements();
    void AddPlacement(const AdPlacementModel& placement);

    // What happens to an advertisement, from the request on.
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
