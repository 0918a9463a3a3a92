#pragma once

#include "engine/container/Container.h"
#include "engine/container/Subject.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(ApplicationEvent)
class IGameLoadingService;
class IOnLoadProgressSubscriber;

/// Starts the game when everything is bound, and says when it stands.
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
