/*
 * Defines three advertisement modules that share one simulation. Each derives from the base class
 * of its kind and owns an AdvertisingEditorAd, which keeps the availability and the timers and
 * raises events through the module. Initialize has to be called once the module exists, as no ad
 * becomes available before its first delay has passed.
 */
#pragma once

#include "ads/services/ModuleImplementors.h"
#include "ads/simulation/AdvertisingEditorSettings.h"
#include "engine/core/Task.h"

namespace GameFlow {

/// Simulates one kind of advertisement. A new one is available some seconds after the previous one has ended.
class AdvertisingEditorAd {
public:
    AdvertisingEditorAd(EventAdsImplementor& module, const AdModuleSettings& settings);
    ~AdvertisingEditorAd();

    void Initialize() { RespondAfter(_settings.firstLoadDelay); }
    bool IsAvailable() const { return _isAvailable; }
    const AdModuleSettings& GetSettings() const { return _settings; }
    void OnShown();

private:
    void RespondAfter(int seconds);
    void OnEditorAdHide(AdModule module, AdActionResultType result);

    // The module that owns this ad as a member, so it outlives the ad.
    EventAdsImplementor& _module;
    // A copy, unlike the references to AdvertisingEditorSettings in the modules below.
    const AdModuleSettings _settings;
    bool _isAvailable = false;
    // Collects the timers from RespondAfter, so that the destructor can cancel them together.
    engine::CancelToken _loading;
};

// The one kind here that the game can also take away itself, through HideBanner.
class AdvertisingEditorBannerModuleImplementor : public BannerModuleImplementor {
public:
    AdvertisingEditorBannerModuleImplementor(const IAdvertisingService& service,
                                             const AdvertisingEditorSettings& settings);

    void Initialize() { _ad.Initialize(); }
    bool IsBannerAvailable() const override { return _ad.IsAvailable(); }
    void ShowBanner(const std::string& placement) override;
    void HideBanner() override;

private:
    // Not owned: the settings must live as long as the module, since each show reads them.
    const AdvertisingEditorSettings& _settings;
    AdvertisingEditorAd _ad;
};

class AdvertisingEditorInterstitialModuleImplementor : public InterstitialModuleImplementor {
public:
    AdvertisingEditorInterstitialModuleImplementor(const IAdvertisingService& service,
                                                   const AdvertisingEditorSettings& settings);

    void Initialize() { _ad.Initialize(); }
    bool IsInterstitialAvailable() const override { return _ad.IsAvailable(); }
    void ShowInterstitial(const std::string& placement) override;

private:
    const AdvertisingEditorSettings& _settings;
    // Members are destroyed before base classes, so the timers are cancelled while the event part
    // of the module still exists.
    AdvertisingEditorAd _ad;
};

class AdvertisingEditorRewardedVideoModuleImplementor : public RewardedVideoModuleImplementor {
public:
    AdvertisingEditorRewardedVideoModuleImplementor(const IAdvertisingService& service,
                                                    const AdvertisingEditorSettings& settings);

    void Initialize() { _ad.Initialize(); }
    bool IsVideoAvailable() const override { return _ad.IsAvailable(); }
    void ShowVideo(const std::string& placement) override;

private:
    const AdvertisingEditorSettings& _settings;
    AdvertisingEditorAd _ad;
};

}
