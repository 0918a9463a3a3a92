#pragma once

#include "ads/AdActionResultType.h"
#include "ads/AdModule.h"
#include "engine/core/Enum.h"
#include "engine/core/Vec2.h"
#include "foundation/AssetSingleton.h"

#include <vector>

namespace GameFlow {

/// A key that closes an advertisement, and the result that is then reported.
struct AdCloseStatusHotKey {
    FIELDS(AdCloseStatusHotKey, void, hotkey, closeResultType)

    std::string hotkey = "Escape";
    AdActionResultType closeResultType = AdActionResultType::Watched;
};

/// For one kind of simulated advertisement: the seconds until it is loaded, and the keys that close it.
struct AdModuleSettings {
    FIELDS(AdModuleSettings, void, firstLoadDelay, reloadDelay, hotKeys)

    int firstLoadDelay = 1;
    int reloadDelay = 2;
    std::vector<AdCloseStatusHotKey> hotKeys = {{}};
};

struct InterstitialSettings : AdModuleSettings {
    FIELDS(InterstitialSettings, AdModuleSettings)
    static constexpr AdModule ModuleType = AdModule::Interstitial;
};

struct RewardedVideoSettings : AdModuleSettings {
    FIELDS(RewardedVideoSettings, AdModuleSettings)
    static constexpr AdModule ModuleType = AdModule::Rewarded;
};

struct VideoSettings {
    FIELDS(VideoSettings, void, fullScreenAdDuration, interstitialCloseButtonDelay,
           shouldUseUnscaledDeltaTime)

    // Seconds until a video counts as watched, and until the player can close an interstitial.
    float fullScreenAdDuration = 15;
    float interstitialCloseButtonDelay = 5;

    bool shouldUseUnscaledDeltaTime = false;  ///< If true, the countdown also runs while the game is paused.
};

NAMED_ENUM(BannerSizeType, int, BannerType_320x50 = 0, BannerType_300x250 = 1, BannerType_728x90 = 2,
           BannerType_160x600 = 3, BannerType_Custom = 4)
NAMED_ENUM(BannerPosition, int, Top = 0, Bottom = 1, TopLeft = 2, TopRight = 3, BottomLeft = 4,
           BottomRight = 5)

/// The dots per inch of some devices' screens.
NAMED_ENUM(DeviceDPI, int, None = 0, Iphone5 = 326, Iphone7Plus = 401, IphoneX = 463, IphoneXr = 324,
           IphoneXsMax = 456, SamsungS8 = 568, XiaomiRN5 = 403, Custom = 465)

/// Settings of the simulated banner, so that it looks as on a certain device.
struct CustomBannerSettings : AdModuleSettings {
    FIELDS(CustomBannerSettings, AdModuleSettings, sizeType, position, customBannerSize, useNotchArea,
           notchAreaSize, useHomeButtonArea, homeButtonAreaSize, currentDeviceDPI, customDeviceDPI)

    static constexpr AdModule ModuleType = AdModule::Banner;

    BannerSizeType sizeType = BannerSizeType::BannerType_320x50;
    BannerPosition position = BannerPosition::Bottom;
    engine::Vec2 customBannerSize = {};

    // The parts of the screen that the banner leaves free: the notch, and the line for the home gesture.
    // Sizes are in units of the canvas.
    bool useNotchArea = true;
    float notchAreaSize = 63;
    bool useHomeButtonArea = true;
    float homeButtonAreaSize = 44;

    DeviceDPI currentDeviceDPI = DeviceDPI::IphoneX;
    int customDeviceDPI = 0;

    float GetNotchAreaSize() const { return useNotchArea ? notchAreaSize : 0; }
    float GetHomeButtonAreaSize() const { return useHomeButtonArea ? homeButtonAreaSize : 0; }
    int GetCurrentDeviceDPI() const;
};

/// Settings of simulated advertisements, which need no network. Read from
/// settings/AdvertisingEditorSettings.yaml, but only by src/unused.
struct AdvertisingEditorSettings : AssetSingleton<AdvertisingEditorSettings> {
    FIELDS(AdvertisingEditorSettings, void, supportedModules, customBannerSettings, videoSettings,
           interstitialModuleSettings, rewardedVideoModuleSettings)

    int supportedModules = 7;  ///< The simulated kinds, as the sum of their AdModule values.
    CustomBannerSettings customBannerSettings;
    VideoSettings videoSettings;
    InterstitialSettings interstitialModuleSettings;
    RewardedVideoSettings rewardedVideoModuleSettings;

    std::vector<AdModule> GetSupportedModules() const;
};

}
