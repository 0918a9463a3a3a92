#pragma once

#include "ads/simulation/AdvertisingEditorSettings.h"
#include "ads/simulation/SimpleTimer.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

class BannerView;
class NormalButton;

/// Placeholders for real advertisements: a card with a countdown, and a banner. The card counts as watched
/// only if the player closes it after the countdown.
class AdvertisingEditorCanvas : public Component {
    FIELDS(AdvertisingEditorCanvas, Component, fullScreenView, adTypeText, timerText, placementText,
           closeButton, bannerView)

public:
    using OnShown = std::function<void()>;

    /// Raised when an advertisement was closed. Arguments: its kind, and whether it was watched.
    inline static Event<AdModule, AdActionResultType> OnEditorAdHide;

    /// Creates the canvas if there is none on the screen.
    static AdvertisingEditorCanvas& ResourceSceneObject();

    Ref<SceneObject> fullScreenView;
    Ref<Text> adTypeText;
    Ref<Text> timerText;
    Ref<Text> placementText;
    Ref<NormalButton> closeButton;
    Ref<BannerView> bannerView;

    // Advertisements show the name of their placement. A video without a placement shows no text.
    void ShowBanner(const std::string& placement, const CustomBannerSettings& settings, OnShown onShown);
    void ShowInterstitial(const std::string& placement, const VideoSettings& video,
                          const AdModuleSettings& settings, OnShown onShown);
    void ShowRewardedVideo(const std::string& placement, const VideoSettings& video,
                           const AdModuleSettings& settings, OnShown onShown);
    void Hide(AdModule module, AdActionResultType result);

    void CloseButton_OnClick();

    void OnCreate() override;
    void OnFrame() override;

private:
    inline static Ref<AdvertisingEditorCanvas> _shown;

    void ShowFullScreen(AdModule module, const std::string& placement, const VideoSettings& video,
                        const AdModuleSettings& settings, OnShown onShown);

    AdModule _currentModule{};
    SimpleTimer _mainTimer;
    SimpleTimer _closeButtonTimer;
    std::vector<AdCloseStatusHotKey> _hotKeys;
    bool _usesRealTime = false;
};

}
