/*
 * Puts together the services of the game and binds them into the container. The order matters
 * wherever a step takes something out again: the settings come before analytics and advertising,
 * and the remote configuration before the game manager. Events of the device pass through the
 * emitter to its subscribers. The installer is one of these itself, and so learns when loading has
 * finished.
 */
#include "app/MainInstaller.h"

#include "ads/AdsInitializer.h"
#include "ads/CustomAdvertisingManager.h"
#include "ads/mediation/IAdMediation.h"
#include "ads/mediation/IPreBid.h"
#include "ads/services/PreBidServiceImplementor.h"
#include "ads/services/SettingsContainer.h"
#include "app/CachedManagers.h"
#include "engine/container/SignalBus.h"
#include "engine/Game.h"
#include "foundation/kinds/ApplicationEvent.h"
#include "foundation/Signals.h"
#include "gameflow/AdvertisingNecessaryGameData.h"
#include "gameflow/GameManager.h"
#include "gameflow/InactivityTimer.h"
#include "gameflow/loading/GameBootstrap.h"
#include "gameflow/loading/GameLoadingService.h"
#include "gameflow/loading/LoadingsManager.h"
#include "services/analytics/AppMetricaServiceImplementor.h"
#include "services/analytics/AppsFlyerAnalyticsServiceImplementor.h"
#include "services/analytics/CommonEvents.h"
#include "services/analytics/firebase/FirebaseManager.h"
#include "services/analytics/FirebaseAnalyticsServiceImplementor.h"
#include "services/platform/IAnalyticsBackend.h"
#include "services/platform/IConsentPlatform.h"
#include "services/platform/IGameServices.h"
#include "services/platform/IRemoteConfigSource.h"
#include "services/platform/ISocialNetwork.h"
#include "services/remote_config/InGameAbTestData.h"
#include "services/remote_config/RemoteConfigService.h"

namespace GameFlow {

static const SettingsFile<SettingsContainer> settingsFile;

COMPONENT(MainInstaller)

void MainInstaller::InstallBindings(Container& container) {
    // Comes first, so that all that is created below finds the language already set.
    Game::Get().texts.SetLanguage(Device::Get().GetLanguage());

    _onApplicationEventEmitter.Subscribe(this, [this](ApplicationEvent event) {
        // With |= the flag stays true once loading has finished, whatever events follow.
        _gameLoaded |= event == ApplicationEvent::ApplicationLoadingFinish;
    });
    Device::Get().OnPause.Add(this, &MainInstaller::OnPause);
    Device::Get().OnQuit.Add(this, &MainInstaller::OnQuit);

    container.BindSingle<SignalBus>();
    // The signals are declared before the other services are bound, so that these find them ready.
    DeclareSignals(container.Get<SignalBus>());
    // The settings are read once here; advertising and analytics later take their parts from this
    // object.
    container.Bind(std::make_shared<SettingsContainer>(Settings::Get().Read<SettingsContainer>()));
    container.BindSingle<InGameAbTestData>();
    container.BindSingle<RemoteConfigService>();
    // Bound after RemoteConfigService, which uses the source: services are destroyed in the order of binding.
    container.Bind(IRemoteConfigSource::Create());
    container.Bind(IConsentPlatform::Create());
    // Others get the emitter as an Observable, to listen to. GameBootstrap below is handed the
    // emitter itself.
    container.Bind<Observable<ApplicationEvent>>(_onApplicationEventEmitter);
    InstallAnalyticsManager(container);
    InstallAdvertisingManager(container);

    GameManager& game = Instantiate(*gameManager, GetOwner());
    // This takes RemoteConfigService out of the container, so the service and its source must both
    // be bound by now. The game is bound only after Initialize, so that nobody gets it from the
    // container without its configuration.
    game.Initialize(container.Get<RemoteConfigService>());
    container.Bind(game);

    container.BindTransient<GameLoadingService>(loadingSteps);
    container.BindSingle<LoadingsManager>();
    container.BindSingle<GameBootstrap>(_onApplicationEventEmitter);
}

void MainInstaller::DeclareSignals(SignalBus& signals) {
    // The two signals of the tutorial lack the mark Optional, which the others have because they
    // may be sent while nobody listens.
    signals.Declare<MenuTutorialPartCompletedSignal>();
    signals.Declare<FirstMatchTutorialPartCompletedSignal>();
    signals.Declare<LevelStateChangedSignal>(Subscribers::Optional);
    signals.Declare<WeaponChangedSignal>(Subscribers::Optional);
    signals.Declare<ClickChangeWeaponSignal>(Subscribers::Optional);
    signals.Declare<MovePlayerTankSignal>(Subscribers::Optional);
    signals.Declare<AirDropReceived>(Subscribers::Optional);
}

void MainInstaller::InstallAdvertisingManager(Container& container) {
    container.Bind(IAdMediation::Create());
    container.Bind(IPreBid::Create());
    container.BindSingle<PreBidServiceImplementor>();
    // Initialized right here, before AdsInitializer is bound.
    container.Get<PreBidServiceImplementor>().Initialize();
    container.BindSingle<AdvertisingNecessaryGameData>();
    container.BindSingle<AdsInitializer>(container.Get<SettingsContainer>().GetMaxSettings());

    CustomAdvertisingManager& ads = CustomAdvertisingManager::Instance();
    // From here on, CachedManagers::AdvertisingManager is no longer null.
    CachedManagers::AdvertisingManager = ads;
    InactivityTimer& timer = InactivityTimer::Instance();
    // The time in which a full-screen advertisement is showing shall not count as inactivity. The
    // function refers to ads, so the manager must live as long as the timer uses it.
    timer.UpdateTimerCondition = [&ads] { return !ads.IsFullScreenAdShowing(); };
    timer.OnUpdateInactivityTimer.Add(&ads, &AdvertisingManager::ActivityUpdater_OnUpdateInactivityTimer);
}

void MainInstaller::InstallAnalyticsManager(Container& container) {
    container.Bind(IAnalyticsBackend::Create());
    container.Bind(ISecondAnalytics::Create());
    container.Bind(IAttribution::Create());
    container.Bind(ISocialNetwork::Create());
    container.Bind(IGameServices::Create());
    container.BindSingle<AppMetricaServiceImplementor>();
    container.BindSingle<FirebaseManager>();
    container.BindSingle<FirebaseAnalyticsServiceImplementor>();
    // Needs the SettingsContainer, which InstallBindings has therefore bound before it calls this
    // method.
    container.BindSingle<AppsFlyerAnalyticsServiceImplementor>(
        container.Get<SettingsContainer>().GetAppsFlyerSettings());
    container.BindSingle<CommonEvents>();
}

void MainInstaller::OnDestroy() {
    _onApplicationEventEmitter.Dispose();
}

void MainInstaller::OnPause(bool isPaused) {
    // While the game is still loading, subscribers hear neither of a pause nor of a return.
    if (_gameLoaded)
        _onApplicationEventEmitter.Publish(isPaused ? ApplicationEvent::ApplicationPause
                                                    : ApplicationEvent::ApplicationResume);
}

void MainInstaller::OnQuit() {
    // Unlike a pause, quitting is also reported during loading.
    _onApplicationEventEmitter.Publish(ApplicationEvent::ApplicationQuit);
}

}
