#pragma once

#include "ads/BaseAdvertisingManager.h"
#include "ads/DefaultAdvertisingTestData.h"
#include "engine/core/Enum.h"
#include "foundation/DateTime.h"

namespace GameFlow {

DECLARE_ENUM(ApplicationEvent)

/// Knows the moments at which every game could show an advertisement, and keeps interruptions apart.
class AdvertisingManager : public BaseAdvertisingManager {
    FIELDS(AdvertisingManager, BaseAdvertisingManager)

public:
    int interstitialTimesShown = 0;  ///< Since the start of the game.

    const AdvertisingManagerSettings& GetAdvertisingManagerSettings() const { return _settings; }
    void SetAdvertisingManagerSettings(AdvertisingManagerSettings settings) {
        _settings = std::move(settings);
    }

    /// Starts with the settings that were set before, and ends in the next frame.
    Task<> Initialize();
    virtual Task<> Initialize(AdvertisingManagerSettings settings);
    bool IsInitialized() const { return _isInitialized; }

    void TryShowAdByModule(AdModule module, const std::string& placement, Callback callback = {}) override;

    virtual void ShowInterstitial(const std::string& placement, Callback callback = {}) {
        TryShowAdByModule(AdModule::Interstitial, placement, std::move(callback));
    }

    /// What the player finds at that moment on the present level. Throws if nobody has tuned it.
    RewardedVideoPlacementSettings GetPlacementSettings(const std::string& placement) const;

    /// Whether the game may advertise others of ours. It has none to show yet.
    static constexpr bool IsCrossPromoAvailable() { return false; }

    /// Throws where nobody limits that.
    const ICrossPromoAdvertisingAbTestData& GetCrossPromoAdvertisingAbTestData() const;

    /// Whether the player has been left alone for long enough.
    bool IsInterstitialDelayEnded() const;

    /// Somebody who comes back to the game may see an advertisement first.
    void OnApplicationEnteredBackground(ApplicationEvent event);

    /// How long the player has done nothing. The action begins that anew once an advertisement was asked for.
    void ActivityUpdater_OnUpdateInactivityTimer(const std::function<void()>& action,
                                                 const std::string& placement, float inactivityTime);

    void OnDestroy() override;

protected:
    void FillPreDefinedAvailabilityParameters() override;
    void FillPreDefinedPlacements() override;
    void Controller_OnAdRespond(const AdReport& report) override;
    void Controller_OnAdShow(const AdReport& report) override;
    void Controller_OnAdHide(const AdReport& report) override;

    const IInGameAdvertisingAbTestData& GetTestData() const { return *_inGameAdvertisingAbTestData; }

private:
    const IAdvertisingNecessaryInfo& GetAdvertisingNecessaryInfo() const;
    void ReadTestData();
    void AddSwitch(const char* name, bool IInGameAdvertisingAbTestData::*isOn);

    AdvertisingManagerSettings _settings;
    std::shared_ptr<const IInGameAdvertisingAbTestData> _inGameAdvertisingAbTestData =
        std::make_shared<IInGameAdvertisingAbTestData>();
    std::shared_ptr<const ICrossPromoAdvertisingAbTestData> _crossPromoAdvertisingAbTestData;
    AdsRewardedVideoPlacementsController _adsRewardedVideoPlacementsController;
    DateTime _lastInterstitialShowDateTime;  // Long ago when the game starts.
    float _inactivityTime = 0;
    bool _isInitialized = false;
};

}
