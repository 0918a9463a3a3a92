#pragma once

#include "engine/container/Container.h"
#include "engine/container/Subject.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(ApplicationEvent)
class IGameLoadingService;
class IOnLoadProgressSubscriber;

/// Starts to load the game when all services are bound, and publishes ApplicationLoadingFinish at the end.
class GameBootstrap : public Initializable {
public:
    GameBootstrap(IGameLoadingService& gameLoadingService,
                  IOnLoadProgressSubscriber& onLoadProgressSubscriber,
                  Subject<ApplicationEvent>& applicationEventEmitter);

    void Initialize() override { Load(); }

private:
    Task<> Load();

    IGameLoadingService& _gameLoadingService;
    IOnLoadProgressSubscriber& _onLoadProgressSubscriber;
    Subject<ApplicationEvent>& _applicationEventEmitter;
};

}
