#pragma once

#include "engine/container/Installer.h"
#include "engine/container/Subject.h"
#include "foundation/GameFlow.h"

namespace engine {
class SignalBus;
}

namespace GameFlow {

DECLARE_ENUM(ApplicationEvent)
class BaseLoadingStep;
class GameManager;

/// The root of the game: creating the template Main starts the game. Binds the services that are not in the
/// scene, and publishes an ApplicationEvent when the player leaves the game or comes back.
class MainInstaller : public Installer {
    FIELDS(MainInstaller, Installer, gameManager, loadingSteps)

public:
    Template<GameManager> gameManager;
    std::vector<Ref<BaseLoadingStep>> loadingSteps;

    void OnDestroy() override;

protected:
    void InstallBindings(Container& container) override;

private:
    static void DeclareSignals(SignalBus& signals);
    static void InstallAdvertisingManager(Container& container);
    static void InstallAnalyticsManager(Container& container);
    void OnPause(bool isPaused);
    void OnQuit();

    Subject<ApplicationEvent> _onApplicationEventEmitter;
    bool _gameLoaded = false;
};

}
