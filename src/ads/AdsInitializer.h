#pragma once

#include "ads/AdvertisingManagerSettings.h"
#include "engine/core/Task.h"

namespace GameFlow {

class IAdMediation;
class IPreBid;
class MaxAdvertisingServiceImplementor;
class RemoteConfigService;
struct InGameAbTestData;
struct QJMaxSettings;

/// Starts advertising while the game starts. If that takes too long, the game goes on, and loads the first
/// advertisements as soon as advertising has started.
class AdsInitializer {
public:
    /// Seconds for which the start of the game waits for advertising.
    static constexpr double LongestStart = 1;

    AdsInitializer(const QJMaxSettings& settings, IAdMediation& mediation, IPreBid& preBid,
                   IAdvertisingNecessaryInfo& player, RemoteConfigService& remoteConfig,
                   InGameAbTestData& inGameAbTestData);
    ~AdsInitializer() { _loading.Cancel(); }

    /// Whether the advertising company has been told what the player has agreed to.
    bool IsInitialized() const { return _isInitialized; }

    /// Starts the mediation, waits for the answer about consent, and starts CustomAdvertisingManager.
    engine::Task<> Initialize();

    /// Loads the first advertisements. Does nothing before Initialize.
    void LoadAds();

private:
    engine::Task<> StartMediation();
    engine::Task<> AskForConsent();
    engine::Task<> LoadOnceStarted();
    AdvertisingManagerSettings GetSettings();

    const QJMaxSettings& _settings;
    IAdMediation& _mediation;
    IPreBid& _preBid;
    IAdvertisingNecessaryInfo& _player;
    RemoteConfigService& _remoteConfig;
    InGameAbTestData& _inGameAbTestData;
    std::shared_ptr<MaxAdvertisingServiceImplementor> _service;
    std::shared_ptr<std::optional<bool>> _isMediationStarted = std::make_shared<std::optional<bool>>();
    bool _isInitialized = false;
    engine::CancelToken _loading;
};

}
