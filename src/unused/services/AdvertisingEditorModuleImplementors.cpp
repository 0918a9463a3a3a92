/*
 * Simulates advertisements by drawing them on a shared canvas and raising the events of a real
 * one. A timer makes an ad available, the canvas calls OnShown once it is displayed, and its hide
 * event leads to OnEditorAdHide, which starts the timer for the next ad. The banner, interstitial
 * and rewarded video modules only pass their settings and placement to the canvas.
 */
#include "unused/services/AdvertisingEditorModuleImplementors.h"

#include "ads/simulation/AdvertisingEditorCanvas.h"
#include "engine/core/Wait.h"

namespace GameFlow {

namespace {

constexpr const char* AdIdentifier = "adIdentifier";

}

AdvertisingEditorAd::AdvertisingEditorAd(EventAdsImplementor& module, const AdModuleSettings& settings)
    : _module(module), _settings(settings) {
    // The canvas event is static and keeps this object's address until the destructor removes it,
    // so the ad must stay where it was built.
    AdvertisingEditorCanvas::OnEditorAdHide.Add(this, &AdvertisingEditorAd::OnEditorAdHide);
}

AdvertisingEditorAd::~AdvertisingEditorAd() {
    AdvertisingEditorCanvas::OnEditorAdHide.RemoveAll(this);
    // A pending timer holds this pointer and would otherwise write to a destroyed ad.
    _loading.Cancel();
}

void AdvertisingEditorAd::RespondAfter(int seconds) {
    _loading.Add(engine::After(
        seconds,
        [this, seconds] {
            // Set before the event, so a listener that asks for availability at once gets true.
            _isAvailable = true;
            _module.Invoke_OnAdRespond({.delay = seconds});
        }));
}

void AdvertisingEditorAd::OnShown() {
    _isAvailable = false;
    _module.Invoke_OnAdShow({.adIdentifier = AdIdentifier});
}

// Every simulated ad hears every hide event, so one for a banner must not reload the interstitial.
void AdvertisingEditorAd::OnEditorAdHide(AdModule module, AdActionResultType result) {
    if (module != _module.GetAdModule())
        return;
    _module.Invoke_OnAdHide({.result = result, .adIdentifier = AdIdentifier});
    // The ad stayed unavailable since OnShown. With a reloadDelay of 10, the next one is there 10
    // seconds after this hide.
    RespondAfter(_settings.reloadDelay);
}

// The ad receives this module while it is still under construction, which works because its
// constructor only stores the reference and subscribes.
AdvertisingEditorBannerModuleImplementor::AdvertisingEditorBannerModuleImplementor(
    const IAdvertisingService& service, const AdvertisingEditorSettings& settings)
    : BannerModuleImplementor(service), _settings(settings), _ad(*this, settings.customBannerSettings) {}

void AdvertisingEditorBannerModuleImplementor::ShowBanner(const std::string& placement) {
    AdvertisingEditorCanvas::ResourceSceneObject().ShowBanner(
        placement, _settings.customBannerSettings, [this] { _ad.OnShown(); });
}

// Leaves the ad's own state alone. The reload starts when the canvas raises its hide event.
void AdvertisingEditorBannerModuleImplementor::HideBanner() {
    AdvertisingEditorCanvas::ResourceSceneObject().Hide(AdModule::Banner, AdActionResultType::Watched);
}

AdvertisingEditorInterstitialModuleImplementor::AdvertisingEditorInterstitialModuleImplementor(
    const IAdvertisingService& service, const AdvertisingEditorSettings& settings)
    : InterstitialModuleImplementor(service),
      _settings(settings),
      _ad(*this, settings.interstitialModuleSettings) {}

void AdvertisingEditorInterstitialModuleImplementor::ShowInterstitial(const std::string& placement) {
    AdvertisingEditorCanvas::ResourceSceneObject().ShowInterstitial(
        placement, _settings.videoSettings, _ad.GetSettings(), [this] { _ad.OnShown(); });
    Invoke_OnAdStarted({.adIdentifier = placement});
}

AdvertisingEditorRewardedVideoModuleImplementor::AdvertisingEditorRewardedVideoModuleImplementor(
    const IAdvertisingService& service, const AdvertisingEditorSettings& settings)
    : RewardedVideoModuleImplementor(service),
      _settings(settings),
      _ad(*this, settings.rewardedVideoModuleSettings) {}

// The ad becomes unavailable when the canvas runs the callback, not through this method itself.
void AdvertisingEditorRewardedVideoModuleImplementor::ShowVideo(const std::string& placement) {
    AdvertisingEditorCanvas::ResourceSceneObject().ShowRewardedVideo(
        placement, _settings.videoSettings, _ad.GetSettings(), [this] { _ad.OnShown(); });
    Invoke_OnAdStarted({.adIdentifier = placement});
}

}
