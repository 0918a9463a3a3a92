#pragma once

#include "engine/container/Subject.h"
#include "engine/core/Task.h"

namespace GameFlow {

/// Loads the game: does everything that is necessary before the player can play.
class IGameLoadingService {
public:
    virtual ~IGameLoadingService() = default;

    /// Publishes the progress from 0 to 1, and returns true when everything is done.
    virtual engine::Task<bool> LoadGame(const engine::Subject<float>& loadingProgress) = 0;
};

}
