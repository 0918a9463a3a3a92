/*
 * Decides whether an advertisement may appear, and sends it to the controller of its kind. Start
 * hands the supported services to the controllers, fills the library of conditions, builds the
 * placements from it and finally starts the services. A request passes from TryShowAdByModule
 * through the network and the placement's conditions to ShowAdByModule, and the controllers report
 * back through the Controller_ methods. The banner works differently: _isNeedShowBanner remembers
 * that it is wanted, and UpdateBannerVisibility compares this wish with the conditions whenever
 * something relevant changes.
 */
#include "ads/BaseAdvertisingManager.h"

#include "ads/placements/AdAvailabilityParameterType.h"
#include "ads/placements/AdPlacementBuilder.h"
#include "ads/placements/AdPlacementType.h"
#include "foundation/CustomDebug.h"
#include "foundation/extensions/StringExtension.h"
#include "foundation/NetworkReachabilityHandler.h"
#include "services/analytics/CommonEvents.h"
#include "services/consent/UserConsentManager.h"

#include <algorithm>
#include <set>
#include <stdexcept>
#include <typeindex>

namespace GameFlow {

COMPONENT(BaseAdvertisingManager)

BaseAdvertisingManager::BaseAdvertisingManager() {
    // Connects the reports before Start gives the controllers any services. Pointers to virtual
    // methods find the override when they are called, so AdvertisingManager receives these reports
    // although it isn't constructed yet.
    const auto listen = [this](AdvertisingControllerBase& controller) {
        controller.OnAdRespond.Add(this, &BaseAdvertisingManager::Controller_OnAdRespond);
        controller.OnAdShow.Add(this, &BaseAdvertisingManager::Controller_OnAdShow);
        controller.OnAdHide.Add(this, &BaseAdvertisingManager::Controller_OnAdHide);
        controller.OnAdClick.Add(this, &BaseAdvertisingManager::Controller_OnAdClick);
    };
    listen(_interstitialController);
    listen(_rewardedVideoController);
    listen(_bannerController);
    listen(_crossPromoController);
    // Only interstitials and rewarded videos are connected to this event.
    _interstitialController.OnAdStarted.Add(this, &BaseAdvertisingManager::Controller_OnAdStarted);
    _rewardedVideoController.OnAdStarted.Add(this, &BaseAdvertisingManager::Controller_OnAdStarted);
}

// The caller must keep the settings alive until the task has ended, since a coroutine doesn't copy
// what a reference points to.
Task<> BaseAdvertisingManager::Start(const AdvertisingManagerSettings& settings) {
    std::vector<std::shared_ptr<IAdvertisingService>> supported;
    // The services must not be null. If none is supported, the controllers get an empty list and
    // the start continues.
    std::ranges::copy_if(settings.AdServices, std::back_inserter(supported),
                         [](const auto& service) { return service->IsSupportedByCurrentPlatform(); });
    _interstitialController.Initialize(supported, _analyticsTracker);
    _bannerController.Initialize(supported, _analyticsTracker);
    _rewardedVideoController.Initialize(supported, _analyticsTracker);
    _crossPromoController.Initialize(supported, _analyticsTracker);

    // Conditions come before placements, because AddPlacement builds each placement from the
    // library. The game's own conditions are in it by then too, so its placements can name them.
    FillPreDefinedAvailabilityParameters();
    availabilityParametersLib.Add(settings.AdAvailabilityParameters);
    FillPreDefinedPlacements();
    for (const AdPlacementModel& placement : settings.AdvertisingPlacements)
        AddPlacement(placement);

    // Consent is read at this moment, so the player's answer must be known before Start. The pair
    // of iterators builds a new list with the pointer type that ServicesInitializer takes.
    co_await ServicesInitializer::Initialize({supported.begin(), supported.end()},
                                             UserConsentManager::Instance().HasUserConsent());
}

void BaseAdvertisingManager::FillPreDefinedAvailabilityParameters() {
    const auto add = [this](AdModule module, const char* name, std::function<bool()> test) {
        availabilityParametersLib.Add({module, name,
                                       [test = std::move(test)](const std::string&) { return test(); },
                                       AdAvailabilityParameter::Last});
    };
    using Type = AdAvailabilityParameterType;
    // DefaultParameter is one name with a different test for each module.
    add(
        AdModule::Interstitial, Type::DefaultParameter, [this] { return IsInterstitialAvailable(); });
    add(
        AdModule::Banner, Type::DefaultParameter, [this] { return IsBannerAvailable(); });
    add(
        AdModule::Rewarded, Type::DefaultParameter, [this] { return IsRewardedVideoAvailable(); });
    add(AdModule::Interstitial, Type::DefaultCrossPromoAvailability,
        [this] { return IsCrossPromoInterstitialAvailable(); });
}

void BaseAdvertisingManager::FillPreDefinedPlacements() {
    for (const AdModule module : {AdModule::Interstitial, AdModule::Rewarded, AdModule::Banner})
        AddPlacement(
            {module, AdPlacementType::DefaultPlacement, "", {AdAvailabilityParameterType::DefaultParameter}});
}

// The builder sees the conditions and placements added so far, so the order of the calls matters.
void BaseAdvertisingManager::AddPlacement(const AdPlacementModel& placement) {
    const AdPlacementBuilder builder(availabilityParametersLib, adPlacementsController);
    adPlacementsController.AddPlacement(builder.CreatePlacementSpec(placement));
}

// A single reason is enough to lock a module. A full-screen advertisement blocks all modules,
// including the banner.
bool BaseAdvertisingManager::MayShow(AdModule module) const {
    return _lockAdReasons.at(module).empty() && !IsFullScreenAdShowing();
}

bool BaseAdvertisingManager::IsInterstitialAvailable() const {
    return MayShow(AdModule::Interstitial) && _interstitialController.IsInterstitialAvailable();
}

bool BaseAdvertisingManager::IsRewardedVideoAvailable() const {
    return MayShow(AdModule::Rewarded) && _rewardedVideoController.IsRewardedVideoAvailable();
}

bool BaseAdvertisingManager::IsBannerAvailable() const {
    return MayShow(AdModule::Banner) && _bannerController.IsBannerAvailable();
}

// Shares the locks of ordinary interstitials, so LockAd for Interstitial stops both.
bool BaseAdvertisingManager::IsCrossPromoInterstitialAvailable() {
    return MayShow(AdModule::Interstitial) && _crossPromoController.IsInterstitialAvailable();
}

// The banner doesn't count, as it leaves the game visible and must not block a video.
bool BaseAdvertisingManager::IsFullScreenAdShowing() const {
    return _interstitialController.IsShowing() || _rewardedVideoController.IsShowing() ||
           _crossPromoController.IsShowing();
}

// Logs an error for any other module, so the callers can simply give up.
bool BaseAdvertisingManager::IsImplemented(AdModule module) {
    const bool isImplemented =
        module == AdModule::Rewarded || module == AdModule::Interstitial || module == AdModule::Banner;
    if (!isImplemented)
        CustomDebug::LogErrorFormat("{0} is not implemented!", {std::string(NameOf(module))});
    return isImplemented;
}

// GetService couldn't tell two services of the same class apart.
void BaseAdvertisingManager::AvailableServices_OnCollectionChanged(const std::vector<Service>& services) {
    // typeid of a reference gives the class of the object itself, not IInitializable. Two objects
    // of one class therefore collide, while two different classes don't.
    std::set<std::type_index> types;
    for (const Service& service : services)
        if (const IInitializable& started = *service; !types.insert(typeid(started)).second)
            throw std::logic_error("There are two services like " + started.GetServiceName());
}

// Matches the exact class: asking for a base class doesn't find an object derived from it. Returns
// null after logging if there is no match.
ServicesInitializer::Service BaseAdvertisingManager::FindService(const std::type_info& type,
                                                                 std::string_view name) const {
    for (const Service& service : GetAvailableServices())
        if (const IInitializable& started = *service; typeid(started) == type)
            return service;
    CustomDebug::LogErrorFormat("Service with type {0} is empty", {std::string(name)});
    return nullptr;
}

// For a banner, the wish and the placement are stored before any check, so a request made offline
// isn't forgotten. The other modules must pass every check first.
void BaseAdvertisingManager::TryShowAdByModule(AdModule module, const std::string& placement,
                                               Callback callback) {
    // Callers may leave out the callback, and calling an empty std::function would throw.
    const auto answer = [&](AdActionResultType result) {
        if (callback)
            callback(result);
    };
    // A banner that isn't allowed now appears as soon as it is allowed.
    if (module == AdModule::Banner)
        ShowAdByModule(module, placement, callback);
    // Checked before the placement, so that an offline player gets NoInternet and not the less
    // exact Not_Available.
    if (NetworkReachabilityHandler::Instance().GetNetworkStatus() == engine::Reachability::None)
        return answer(AdActionResultType::NoInternet);
    // Modules that aren't implemented are also refused here, through CanHavePlacement, so their
    // callers still get an answer.
    if (!IsAdModuleByPlacementAvailable(module, placement))
        return answer(AdActionResultType::Not_Available);
    ShowAdByModule(module, placement, std::move(callback));
}

// Hides the banner during a video, because it would cover the video's controls.
void BaseAdvertisingManager::ShowAdByModule(AdModule module, const std::string& placement,
                                            Callback callback) {
    // Announced even if nothing appears afterwards, for example when the conditions forbid the
    // banner.
    OnAdBeforeShow(module);
    if (!IsImplemented(module))
        return;
    if (module == AdModule::Banner) {
        // Both the wish and the placement must be set before UpdateBannerVisibility, which reads
        // them.
        _isNeedShowBanner = true;
        _bannerController.SetAdvertisingPlacement(placement);
        return UpdateBannerVisibility(std::move(callback));
    }
    // Leaves _isNeedShowBanner alone, so Controller_OnAdHide can bring the banner back after the
    // video.
    _bannerController.HideBanner();
    // Copies the module and the placement, because the controller may call this after the method
    // has returned.
    const auto onShown = [this, module, placement](AdActionResultType result) {
        AdShown(module, result, StringExtension::ToLower(placement));
    };
    if (module == AdModule::Rewarded)
        _rewardedVideoController.ShowVideo(placement, std::move(callback), onShown);
    else
        _interstitialController.ShowInterstitial(placement, std::move(callback), onShown);
}

void BaseAdvertisingManager::TryHideAdByModule(AdModule module, const Callback& callback) {
    if (!IsImplemented(module))
        return;
    if (module == AdModule::Rewarded)
        return _rewardedVideoController.HideRewardedVideo(callback);
    if (module == AdModule::Interstitial)
        return _interstitialController.HideInterstitial(callback);
    // Clearing the wish makes the hiding last. Without this, the next report from a controller
    // could show the banner again.
    _isNeedShowBanner = false;
    _bannerController.HideBanner(callback);
}

// Before Start there are no placements: tools and tests play matches without calling Start.
bool BaseAdvertisingManager::CanHavePlacement(AdModule module) const {
    // The test for a full-screen advertisement also protects placements without conditions of
    // their own, such as DefaultCrossPromoPlacement.
    return IsImplemented(module) && !adPlacementsController.IsEmpty() && !IsFullScreenAdShowing();
}

bool BaseAdvertisingManager::IsAdModuleByPlacementAvailable(AdModule module, const std::string& placement) {
    return CanHavePlacement(module) &&
           adPlacementsController.IsAdModuleByPlacementAvailable(module, placement);
}

bool BaseAdvertisingManager::IsAdModuleByPlacementAvailableByParams(AdModule module,
                                                                    const std::string& placement) const {
    return CanHavePlacement(module) &&
           adPlacementsController.IsAdModuleByPlacementAvailableByParams(module, placement);
}

// Each reason is kept once. After locking with "shop" twice and "battle" once, unlocking "shop"
// once leaves only "battle", and the module stays locked until that is removed too.
void BaseAdvertisingManager::LockAd(AdModule module, const std::string& reason) {
    std::vector<std::string>& reasons = _lockAdReasons.at(module);
    if (std::ranges::find(reasons, reason) == reasons.end())
        reasons.push_back(reason);
    // Other modules meet the lock at their next check, and one already on the screen isn't closed.
    // The banner stays visible for long, so it must be updated now.
    if (module != AdModule::Banner)
        return;
    _isNeedShowBanner = false;
    UpdateBannerVisibility();
}

// Removing a reason that isn't there changes no lock.
void BaseAdvertisingManager::UnlockAd(AdModule module, const std::string& reason) {
    std::erase(_lockAdReasons.at(module), reason);
    if (module != AdModule::Banner)
        return;
    // Asks for the banner again whatever the wish was before the lock. If other reasons remain,
    // IsBannerAvailable still refuses it through the placement's DefaultParameter.
    _isNeedShowBanner = true;
    UpdateBannerVisibility();
}

// Can be called at any time, as it only brings the banner in line with the wish and the
// conditions. The callback is passed on only if the banner is shown; TryShowAdByModule reports a
// refusal itself.
void BaseAdvertisingManager::UpdateBannerVisibility(Callback callback) {
    const std::string placement = _bannerController.GetAdvertisingPlacement();
    if (_isNeedShowBanner && IsAdModuleByPlacementAvailable(AdModule::Banner, placement))
        _bannerController.ShowBanner(placement, std::move(callback));
    else
        _bannerController.HideBanner();
}

void BaseAdvertisingManager::Controller_OnAdRespond(const AdReport& report) {
    // A banner that has just loaded may now pass IsBannerAvailable, which could have failed when
    // it was asked for. Listeners of OnAdRespond are told after the update.
    if (report.module == AdModule::Banner && report.result == AdActionResultType::Watched)
        UpdateBannerVisibility();
    OnAdRespond(report);
}

void BaseAdvertisingManager::Controller_OnAdHide(const AdReport& report) {
    // Brings back the banner that ShowAdByModule hid, if it is still wanted. The banner's own
    // reports are left out, because the update may itself hide the banner.
    if (report.module != AdModule::Banner)
        UpdateBannerVisibility();
    OnAdHide(report);
}

}
