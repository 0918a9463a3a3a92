/*
 * Imitates advertisements with a full-screen card and a banner on one canvas. A Show method sets
 * the kind, the hot keys and, for the card, the timers; OnFrame then counts down and watches the
 * keys. The close button and the hot keys both end in Hide, which reports the result and destroys
 * the canvas once neither view is active. Banner and card share the current kind and the hot keys,
 * so the latest Show decides what is closed.
 */
#include "ads/simulation/AdvertisingEditorCanvas.h"

#include "ads/simulation/BannerView.h"
#include "engine/Game.h"
#include "engine/ui/Keyboard.h"
#include "foundation/CustomDebug.h"
#include "foundation/windows/buttons/NormalButton.h"

#include <cmath>

namespace GameFlow {

COMPONENT(AdvertisingEditorCanvas)

AdvertisingEditorCanvas& AdvertisingEditorCanvas::ResourceSceneObject() {
    if (!_shown)
        _shown = Instantiate(Game::Get().templates.Get("AdvertisingEditorCanvas"), Game::Get().GetRoot())
                     .Find<AdvertisingEditorCanvas>();
    return *_shown;
}

void AdvertisingEditorCanvas::OnCreate() {
    closeButton->OnClickButton.Add(this, &AdvertisingEditorCanvas::CloseButton_OnClick);
    // Both views start hidden, and each Show method turns on its own.
    fullScreenView->SetActive(false);
    bannerView->Hide();
}

void AdvertisingEditorCanvas::ShowBanner(const std::string& placement, const CustomBannerSettings& settings,
                                         OnShown onShown) {
    _currentModule = AdModule::Banner;
    _hotKeys = settings.hotKeys;
    bannerView->Show(settings, placement);
    After(0, std::move(onShown));
}

void AdvertisingEditorCanvas::ShowInterstitial(const std::string& placement, const VideoSettings& video,
                                               const AdModuleSettings& settings, OnShown onShown) {
    // The player cannot close an interstitial at first; the timer brings the button back after the
    // delay.
    closeButton->GetOwner().SetActive(false);
    _closeButtonTimer.Reset(video.interstitialCloseButtonDelay,
                            [this] { closeButton->GetOwner().SetActive(true); });
    ShowFullScreen(AdModule::Interstitial, placement, video, settings, std::move(onShown));
}

void AdvertisingEditorCanvas::ShowRewardedVideo(const std::string& placement, const VideoSettings& video,
                                                const AdModuleSettings& settings, OnShown onShown) {
    closeButton->GetOwner().SetActive(true);
    // Drops what an earlier interstitial may have left running. The button is there from the
    // start, but closing early counts as Canceled.
    _closeButtonTimer = {};
    ShowFullScreen(AdModule::Rewarded, placement, video, settings, std::move(onShown));
}

void AdvertisingEditorCanvas::ShowFullScreen(AdModule module, const std::string& placement,
                                             const VideoSettings& video, const AdModuleSettings& settings,
                                             OnShown onShown) {
    _currentModule = module;
    _hotKeys = settings.hotKeys;
    _usesRealTime = video.shouldUseUnscaledDeltaTime;
    _mainTimer.Reset(video.fullScreenAdDuration);
    adTypeText->SetText(placement.empty() ? "" : std::string(NameOf(module)));
    placementText->SetText(placement);
    fullScreenView->SetActive(true);
    After(0, std::move(onShown));
}

void AdvertisingEditorCanvas::OnFrame() {
    // Without a current advertisement the timers stand still and hot keys do nothing.
    if (_currentModule == AdModule::None)
        return;
    const float seconds = _usesRealTime ? Time::RealDelta() : Time::Delta();
    _mainTimer.Tick(seconds);
    _closeButtonTimer.Tick(seconds);
    // Rounded up, so 4.2 seconds show as 5, and 0 appears only when the time is over.
    timerText->SetText(std::to_string(int(std::ceil(_mainTimer.RemainingTime))));
    // The first matching entry wins. Hide may destroy the canvas, so nothing here may run after
    // it.
    for (const AdCloseStatusHotKey& hotKey : _hotKeys)
        if (Keyboard::Get().IsNew(hotKey.hotkey))
            return Hide(_currentModule, hotKey.closeResultType);
}

void AdvertisingEditorCanvas::CloseButton_OnClick() {
    // With a duration of 5 seconds, closing after 3 leaves 2 and gives Canceled.
    const bool wasSeen = _mainTimer.RemainingTime <= 0;
    Hide(_currentModule, wasSeen ? AdActionResultType::Watched : AdActionResultType::Canceled);
}

void AdvertisingEditorCanvas::Hide(AdModule module, AdActionResultType result) {
    // Reached when the button is clicked with no current advertisement, as after a hot key has
    // closed it.
    if (module == AdModule::None)
        return CustomDebug::Log("Try to hide advertising with unknown type!");
    SceneObject& view = module == AdModule::Banner ? bannerView->GetOwner() : *fullScreenView;
    view.SetActive(false);
    // If another kind has become current meanwhile, it stays so and can still be closed.
    if (module == _currentModule)
        _currentModule = AdModule::None;
    // Captures copies and not this, because the canvas may be destroyed just below.
    engine::After(0, [module, result] { OnEditorAdHide(module, result); });
    // A card closed while a banner is still visible leaves the canvas alive for the banner.
    if (!fullScreenView->IsActiveSelf() && !bannerView->GetOwner().IsActiveSelf())
        GetOwner().Destroy();
}

}
