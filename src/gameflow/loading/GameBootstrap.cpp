#include "gameflow/loading/GameBootstrap.h"

#include "gameflow/loading/GameLoadingService.h"
#include "gameflow/loading/LoadingsManager.h"

namespace GameFlow {

GameBootstrap::GameBootstrap(GameLoadingService& gameLoadingService, LoadingsManager& loadingsManager,
                             Subject<ApplicationEvent>& applicationEvents)
    : _gameLoadingService(gameLoadingService),
      _loadingsManager(loadingsManager),
      _applicationEvents(applicationEvents) {}

Task<> GameBootstrap::Load() {
    const auto report = [this](float progress) { _loadingsManager.OnLoadProgress(progress, this); };
    _gameLoadingService.OnLoadingProgress.Add(this, report);
    report(0);
    co_await NextFrame();
    co_await _gameLoadingService.LoadGame();
    _applicationEvents.Publish(ApplicationEvent::ApplicationLoadingFinish);
}

}
