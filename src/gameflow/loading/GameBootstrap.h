#pragma once

#include "engine/container/Container.h"
#include "engine/container/Subject.h"
#include "foundation/GameFlow.h"
#include "gameflow/ApplicationEvent.h"

namespace GameFlow {

class GameLoadingService;
class LoadingsManager;

/// Starts the game when everything is bound, and says when it stands.
class GameBootstrap : public Initializable {
public:
    GameBootstrap(GameLoadingService& gameLoadingService, LoadingsManager& loadingsManager,
                  Subject<ApplicationEvent>& applicationEvents);

    void Initialize() override { Load(); }

private:
    Task<> Load();

    GameLoadingService& _gameLoadingService;
    LoadingsManager& _loadingsManager;
    Subject<ApplicationEvent>& _applicationEvents;
};

}
