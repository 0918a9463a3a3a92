/*
 * Fills the container with the services of the game and passes reports of the device on as
 * application events. The signals and the settings come first, then the services, and the loading
 * classes last. _applicationEvents links both tasks: GameBootstrap receives it, and its
 * ApplicationLoadingFinish event lets later pauses through.
 */
#include "gameflow/MainInstaller.h"

#include "ads/AdsInitializer.h"
#include "engine/container/SignalBus.h"
#include "engine/Game.h"
#include "foundation/SettingsContainer.h"
#include "gameflow/loading/BaseLoadingStep.h"
#include "gameflow/loading/GameBootstrap.h"
#include "gameflow/loading/GameLoadingService.h"
#include "gameflow/loading/LoadingsManager.h"
#include "gameflow/Signals.h"
#include "services/AppMetricaServiceImplementor.h"
#include "services/AppsFlyerAnalyticsServiceImplementor.h"
#include "services/FirebaseAnalyticsServiceImplementor.h"
#include "services/RemoteConfigService.h"

namespace GameFlow {

static const SettingsFile<SettingsContainer> settingsFile;

COMPONENT(MainInstaller)

namespace {

void DeclareSignals(SignalBus& signals) {
    signals.Declare<MenuTutorialPartCompletedSignal>();
    signals.Declare<FirstMatchTutorialPartCompletedSignal>();
    signals.Declare<LevelStateChangedSignal>(Subscribers::Optional);
    signals.Declare<WeaponChangedSignal>(Subscribers::Optional);
    signals.Declare<ClickChangeWeaponSignal>(Subscribers::Optional);
    signals.Declare<MovePlayerTankSignal>(Subscribers::Optional);
    signals.Declare<AirDropReceived>(Subscribers::Optional);
}

}

void MainInstaller::InstallBindings(Container& container) {
    Game::Get().texts.SetLanguage(Device::Get().GetLanguage());

    container.BindSingle<SignalBus>();
    DeclareSignals(container.Get<SignalBus>());

    // Read before the services are bound, because the AppsFlyer service takes its part of the
    // settings as an argument. The container shares the same object.
    const auto settingsContainer =
        std::make_shared<SettingsContainer>(Settings::Get().Read<SettingsContainer>());
    container.Bind(settingsContainer);
    container.BindSingle<RemoteConfigService>();
    container.BindSingle<FirebaseAnalyticsServiceImplementor>();
    container.BindSingle<AppMetricaServiceImplementor>();
    container.BindSingle<AppsFlyerAnalyticsServiceImplementor>(settingsContainer->GetAppsFlyerSettings());
    container.BindSingle<AdsInitializer>();

    // Bound as an Observable, so that services can ask for the events by that type. GameBootstrap
    // gets the object directly.
    container.Bind<Observable<ApplicationEvent>>(_applicationEvents);
    container.BindSingle<LoadingsManager>();
    container.BindSingle<GameLoadingService>(loadingSteps);
    container.BindSingle<GameBootstrap>(_applicationEvents);

    _applicationEvents.Subscribe(this, [this](ApplicationEvent event) {
        // Once true, the flag stays true, because other events only add false to it.
        _gameLoaded |= event == ApplicationEvent::ApplicationLoadingFinish;
    });
    Device::Get().OnPause.Add(this, &MainInstaller::OnPause);
    Device::Get().OnQuit.Add(this, &MainInstaller::OnQuit);
}

void MainInstaller::OnDestroy() {
    _applicationEvents.Dispose();
}

void MainInstaller::OnPause(bool isPaused) {
    // Pauses during loading are dropped, including the return from them. Quitting is reported at
    // any time.
    if (_gameLoaded)
        _applicationEvents.Publish(isPaused ? ApplicationEvent::ApplicationPause
                                            : ApplicationEvent::ApplicationResume);
}

void MainInstaller::OnQuit() {
    _applicationEvents.Publish(ApplicationEvent::ApplicationQuit);
}

}
