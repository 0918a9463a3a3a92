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

/// Gets advertising ready while the game starts, and lets it load what may be shown later. If it takes long
/// or cannot start, the game goes on, and whoever wants a film hears that there is none.
class AdsInitializer {
public:
    static constexpr double LongestStart = 1;  ///< Seconds until nobody waits for the mediation any more.

    AdsInitializer(const QJMaxSettings& settings, IAdMediation& mediation, IPreBid& preBid,
                   IAdvertisingNecessaryInfo& player, RemoteConfigService& remoteConfig,
                   InGameAbTestData& inGameAbTestData);
    ~AdsInitializer() { _loading.Cancel(); }

    /// Whether the mediation knows what the player agrees to.
    bool IsInitialized() const { return _isInitialized; }

    /// Waits for the player, if there is something to agree to.
    engine::Task<> Initialize();

    /// Nothing before Initialize has ended.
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
    InGameAbTestData& _inGameAbTestData;  // Also says where advertisements may interrupt the player.
    std::shared_ptr<MaxAdvertisingServiceImplementor> _service;
    std::shared_ptr<std::optional<bool>> _isMediationStarted = std::make_shared<std::optional<bool>>();
    bool _isInitialized = false;
    engine::CancelToken _loading;
};

}
