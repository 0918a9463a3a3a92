/*
 * Passes the loading progress from the service on to the subscriber, then announces the end of
 * loading to the application.
 */
#include "gameflow/loading/GameBootstrap.h"

#include "foundation/kinds/ApplicationEvent.h"
#include "gameflow/loading/IGameLoadingService.h"
#include "gameflow/loading/IOnLoadProgressSubscriber.h"

namespace GameFlow {

GameBootstrap::GameBootstrap(IGameLoadingService& gameLoadingService,
                             IOnLoadProgressSubscriber& onLoadProgressSubscriber,
                             Subject<ApplicationEvent>& applicationEventEmitter)
    : _gameLoadingService(gameLoadingService),
      _onLoadProgressSubscriber(onLoadProgressSubscriber),
      _applicationEventEmitter(applicationEventEmitter) {}

Task<> GameBootstrap::Load() {
    // Lives in the coroutine until LoadGame has returned, since the service only gets a reference
    // to it.
    Subject<float> loadingProgress;
    loadingProgress.Subscribe(
        this, [this](float progress) { _onLoadProgressSubscriber.OnLoadProgress(progress, this); });
    loadingProgress.Publish(0);
    // Suspends until the next frame, so the steps don't begin inside Initialize, and the 0 is
    // reported before any of their work.
    co_await NextFrame();
    co_await _gameLoadingService.LoadGame(loadingProgress);
    _applicationEventEmitter.Publish(ApplicationEvent::ApplicationLoadingFinish);
}

}
