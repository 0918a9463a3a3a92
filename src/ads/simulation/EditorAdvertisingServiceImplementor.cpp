/*
 * Plays the part of an advertising service without a network. The service makes one module for
 * each supported kind, and its Initialize starts a first delay in each. After the delay a module
 * becomes available and reports a response. Show passes the work to the canvas, whose callback
 * ends the availability; once the canvas reports that this kind was hidden, the module passes on
 * the result and starts the next delay.
 */
#include "ads/simulation/EditorAdvertisingServiceImplementor.h"

#include "ads/simulation/AdvertisingEditorCanvas.h"
#include "engine/core/Wait.h"

namespace GameFlow {

namespace {

constexpr const char* AdIdentifier = "adIdentifier";

}

// The settings are kept by reference and must outlive the module, while _moduleSettings is a copy.
// A banner gets the defaults here, 1 second for the first load and 2 for later ones.
AdvertisingEditorModuleImplementor::AdvertisingEditorModuleImplementor(
    AdModule module, const AdvertisingEditorSettings& settings)
    : EventAdsImplementor(module),
      _settings(settings),
      _moduleSettings(module == AdModule::Interstitial ? settings.interstitialModuleSettings
                      : module == AdModule::Rewarded   ? settings.rewardedVideoModuleSettings
                                                       : AdModuleSettings()) {
    AdvertisingEditorCanvas::OnEditorAdHide.Add(this, &AdvertisingEditorModuleImplementor::OnEditorAdHide);
}

// Both the event and the pending delay hold a pointer to this module, and would call it after its
// end.
AdvertisingEditorModuleImplementor::~AdvertisingEditorModuleImplementor() {
    AdvertisingEditorCanvas::OnEditorAdHide.RemoveAll(this);
    _loading.Cancel();
}

void AdvertisingEditorModuleImplementor::RespondAfter(int seconds) {
    _loading.Add(engine::After(
        seconds,
        [this, seconds] {
            // Set before the response, so that whoever handles it already finds the advertisement
            // available.
            _isAvailable = true;
            OnAdRespond({.delay = seconds});
        }));
}

void AdvertisingEditorModuleImplementor::Show(const std::string& placement) {
    AdvertisingEditorCanvas& canvas = AdvertisingEditorCanvas::ResourceSceneObject();
    const auto onShown = [this] { OnShown(); };
    switch (GetAdModule()) {
        // Returns at once, so OnAdStarted is reported for full-screen advertisements but not for
        // banners.
        case AdModule::Banner:
            return canvas.ShowBanner(placement, _settings.customBannerSettings, onShown);
        case AdModule::Interstitial:
            canvas.ShowInterstitial(placement, _settings.videoSettings, _moduleSettings, onShown);
            break;
        default:
            canvas.ShowRewardedVideo(placement, _settings.videoSettings, _moduleSettings, onShown);
    }
    OnAdStarted({});
}

void AdvertisingEditorModuleImplementor::OnShown() {
    _isAvailable = false;
    OnAdShow({.adIdentifier = AdIdentifier});
}

void AdvertisingEditorModuleImplementor::Hide() {
    AdvertisingEditorCanvas::ResourceSceneObject().Hide(GetAdModule(), AdActionResultType::Watched);
}

void AdvertisingEditorModuleImplementor::OnEditorAdHide(AdModule module, AdActionResultType result) {
    // All modules listen to the same event, so each must pick out its own kind.
    if (module != GetAdModule())
        return;
    OnAdHide({.result = result, .adIdentifier = AdIdentifier});
    RespondAfter(_moduleSettings.reloadDelay);
}

EditorAdvertisingServiceImplementor::EditorAdvertisingServiceImplementor(
    const AdvertisingEditorSettings& settings) {
    for (const AdModule module : settings.GetSupportedModules())
        _modules.push_back(std::make_unique<AdvertisingEditorModuleImplementor>(module, settings));
}

void EditorAdvertisingServiceImplementor::Initialize() {
    OnServiceInitialized(*this, InitializationStatus::Success);
    for (const auto& module : _modules)
        module->Initialize();
}

std::vector<EventAdsImplementor*> EditorAdvertisingServiceImplementor::GetSupportedAdsModules() const {
    // The service keeps the ownership: the pointers are valid only as long as it lives.
    std::vector<EventAdsImplementor*> modules;
    for (const auto& module : _modules)
        modules.push_back(module.get());
    return modules;
}

}
