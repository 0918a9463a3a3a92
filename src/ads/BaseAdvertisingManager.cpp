#include "ads/BaseAdvertisingManager.h"

#include "ads/placements/AdAvailabilityParameterType.h"
#include "engine/core/Log.h"
#include "foundation/NetworkReachabilityHandler.h"
#include "services/analytics/CommonEvents.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(BaseAdvertisingManager)

BaseAdvertisingManager::BaseAdvertisingManager() {
    const auto listen = [this](AdvertisingController& controller) {
        controller.OnAdRespond.Add(this, &BaseAdvertisingManager::Controller_OnAdRespond);
        controller.OnAdStarted.Add(this, &BaseAdvertisingManager::Controller_OnAdStarted);
        controller.OnAdShow.Add(this, &BaseAdvertisingManager::Controller_OnAdShow);
        controller.OnAdHide.Add(this, &BaseAdvertisingManager::Controller_OnAdHide);
        controller.OnAdClick.Add(this, &BaseAdvertisingManager::Controller_OnAdClick);
    };
    listen(_interstitialController);
    listen(_rewardedVideoController);
    listen(_bannerController);
}

Task<> BaseAdvertisingManager::Start(const AdvertisingManagerSettings& settings) {
    std::vector<std::shared_ptr<IAdvertisingService>> supported;
    std::ranges::copy_if(settings.AdServices, std::back_inserter(supported),
                         [](const auto& service) { return service->IsSupportedByCurrentPlatform(); });
    _interstitialController.Initialize(supported, _commonEvents);
    _bannerController.Initialize(supported, _commonEvents);
    _rewardedVideoController.Initialize(supported, _commonEvents);

    FillPreDefinedAvailabilityParameters();
    for (const AdAvailabilityParameter& parameter : settings.AdAvailabilityParameters)
        availabilityParametersLib.Add(parameter);
    FillPreDefinedPlacements();
    for (const AdPlacementModel& placement : settings.AdvertisingPlacements)
        adPlacementsController.AddPlacement(placement, availabilityParametersLib);

    co_await ServicesInitializer::Initialize({supported.begin(), supported.end()}, true);
}

void BaseAdvertisingManager::FillPreDefinedAvailabilityParameters() {
    for (const AdModule module : {AdModule::Interstitial, AdModule::Banner, AdModule::Rewarded})
        availabilityParametersLib.Add({module, AdAvailabilityParameterType::DefaultParameter,
                                       [this, module](const std::string&) { return IsReady(module); },
                                       AdAvailabilityParameter::Last});
}

const AdvertisingController* BaseAdvertisingManager::FindController(AdModule module) const {
    switch (module) {
        case AdModule::Interstitial:
            return &_interstitialController;
        case AdModule::Rewarded:
            return &_rewardedVideoController;
        case AdModule::Banner:
            return &_bannerController;
        default:
            return nullptr;
    }
}

bool BaseAdvertisingManager::IsReady(AdModule module) const {
    const auto reasons = _lockAdReasons.find(module);
    const bool isLocked = reasons != _lockAdReasons.end() && !reasons->second.empty();
    return !isLocked && !IsFullScreenAdShowing() && FindController(module)->IsAvailable();
}

bool BaseAdvertisingManager::IsFullScreenAdShowing() const {
    return _interstitialController.IsShowing() || _rewardedVideoController.IsShowing();
}

void BaseAdvertisingManager::TryShowAdByModule(AdModule module, const std::string& placement,
                                               Callback callback) {
    const auto answer = [&](AdActionResultType result) {
        if (callback)
            callback(result);
    };
    if (module == AdModule::Banner)
        _isNeedShowBanner = true;
    if (NetworkReachabilityHandler::Instance().GetNetworkStatus() == engine::Reachability::None)
        return answer(AdActionResultType::NoInternet);
    if (!IsAdModuleByPlacementAvailable(module, placement))
        return answer(AdActionResultType::Not_Available);
    ShowAdByModule(module, placement, std::move(callback));
}

// A strip would cover the controls of a film.
void BaseAdvertisingManager::ShowAdByModule(AdModule module, const std::string& placement,
                                            Callback callback) {
    OnAdBeforeShow(module);
    if (module == AdModule::Banner)
        return _bannerController.ShowBanner(placement, std::move(callback));
    _bannerController.HideBanner();
    FullScreenAdController& controller =
        module == AdModule::Rewarded ? _rewardedVideoController : _interstitialController;
    if (controller.Show(placement, std::move(callback)))
        AdShown(module, placement);
}

void BaseAdvertisingManager::TryHideAdByModule(AdModule module, const Callback& callback) {
    if (module == AdModule::Banner) {
        _isNeedShowBanner = false;
        return _bannerController.HideBanner(callback);
    }
    Log::Error(std::string(NameOf(module)) + " advertisements cannot be hidden");
    if (callback)
        callback(AdActionResultType::Error);
}

bool BaseAdvertisingManager::IsAdModuleByPlacementAvailable(AdModule module, const std::string& placement) {
    if (!FindController(module)) {
        Log::Error("There are no advertisements of the kind " + std::to_string(int(module)));
        return false;
    }
    return !IsFullScreenAdShowing() &&
           adPlacementsController.IsAdModuleByPlacementAvailable(module, placement);
}

bool BaseAdvertisingManager::IsAdModuleByPlacementAvailableByParams(AdModule module,
                                                                    const std::string& placement) const {
    return !IsFullScreenAdShowing() &&
           adPlacementsController.IsAdModuleByPlacementAvailableByParams(module, placement);
}

void BaseAdvertisingManager::LockAd(AdModule module, const std::string& reason) {
    std::vector<std::string>& reasons = _lockAdReasons[module];
    if (std::ranges::find(reasons, reason) == reasons.end())
        reasons.push_back(reason);
    if (module != AdModule::Banner)
        return;
    _isNeedShowBanner = false;
    UpdateBannerVisibility();
}

void BaseAdvertisingManager::UnlockAd(AdModule module, const std::string& reason) {
    std::erase(_lockAdReasons[module], reason);
    if (module != AdModule::Banner)
        return;
    _isNeedShowBanner = true;
    UpdateBannerVisibility();
}

void BaseAdvertisingManager::UpdateBannerVisibility() {
    const std::string placement = _bannerController.GetAdvertisingPlacement();
    if (_isNeedShowBanner && IsAdModuleByPlacementAvailable(AdModule::Banner, placement))
        _bannerController.ShowBanner(placement);
    else
        _bannerController.HideBanner();
}

void BaseAdvertisingManager::Controller_OnAdRespond(const AdReport& report) {
    if (report.module == AdModule::Banner && report.result == AdActionResultType::Watched)
        UpdateBannerVisibility();
    OnAdRespond(report);
}

void BaseAdvertisingManager::Controller_OnAdHide(const AdReport& report) {
    if (report.module != AdModule::Banner)
        UpdateBannerVisibility();
    OnAdHide(report);
}

}
