#pragma once

#include "engine/container/Installer.h"
#include "engine/container/Subject.h"
#include "foundation/GameFlow.h"
#include "gameflow/ApplicationEvent.h"

namespace GameFlow {

class BaseLoadingStep;

/// The root of the game: whoever makes the template Main starts it. Binds the services that have no place in
/// the scene, and tells those who listen to ApplicationEvent when the player leaves and comes back.
class MainInstaller : public Installer {
    FIELDS(MainInstaller, Installer, loadingSteps)

public:
    std::vector<Ref<BaseLoadingStep>> loadingSteps;

    void OnDestroy() override;

protected:
    void InstallBindings(Container& container) override;

private:
    void OnPause(bool isPaused);
    void OnQuit();

    Subject<ApplicationEvent> _applicationEvents;
    bool _gameLoaded = false;
};

}
