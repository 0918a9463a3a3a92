#pragma once

#include "engine/container/Subject.h"
#include "engine/core/Task.h"

namespace GameFlow {

/// Does all that has to be done before the player may play.
class IGameLoadingService {
public:
    virtual ~IGameLoadingService() = default;

    /// Publishes its progress, from 0 to 1, and ends with true when that has reached 1.
    virtual engine::Task<bool> LoadGame(const engine::Subject<float>& loadingProgress) = 0;
};

}
