#pragma once

#include "ads/BaseAdvertisingManager.h"
#include "ads/DefaultAdvertisingTestData.h"
#include "engine/core/Enum.h"
#include "foundation/DateTime.h"

namespace GameFlow {

DECLARE_ENUM(ApplicationEvent)

/// Adds the placements that every game has (AdPlacementType), and keeps a pause between interstitials.
class AdvertisingManager : public BaseAdvertisingManager {
    FIELDS(AdvertisingManager, BaseAdvertisingManager)

public:
    int interstitialTimesShown = 0;  ///< The number of interstitials since the start of the game.

    const AdvertisingManagerSettings& GetAdvertisingManagerSettings() const { return _settings; }
    void SetAdvertisingManagerSettings(AdvertisingManagerSettings settings) {
        _settings = std::move(settings);
    }

    /// Starts advertising with the settings of SetAdvertisingManagerSettings.
    Task<> Initialize();
    virtual Task<> Initialize(AdvertisingManagerSettings settings);
    bool IsInitialized() const { return _isInitialized; }

    void TryShowAdByModule(AdModule module, const std::string& placement, Callback callback = {}) override;

    virtual void ShowInterstitial(const std::string& placement, Callback callback = {}) {
        TryShowAdByModule(AdModule::Interstitial, placement, std::move(callback));
    }

    /// What a placement offers after the player's battles so far. Throws if the settings lack it.
    RewardedVideoPlacementSettings GetPlacementSettings(const std::string& placement) const;

    /// Whether the game can advertise our other games. There are no such advertisements yet.
    static constexpr bool IsCrossPromoAvailable() { return false; }

    /// Limits for advertisements of our other games. Throws if the settings contain none.
    const ICrossPromoAdvertisingAbTestData& GetCrossPromoAdvertisingAbTestData() const;

    bool IsInterstitialDelayEnded() const;

    /// Shows an interstitial when the player comes back to the game, if one is allowed then.
    void OnApplicationEnteredBackground(ApplicationEvent event);

    /// Called by InactivityTimer in each frame without a touch. Shows an interstitial if the placement allows
    /// one after so many idle seconds, and calls the action at the end of the interstitial.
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
    // A date long ago when the game starts, so the first interstitial needs no pause.
    DateTime _lastInterstitialShowDateTime;
    float _inactivityTime = 0;
    bool _isInitialized = false;
};

}
