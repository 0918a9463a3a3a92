#pragma once

namespace engine {
class Container;
}

namespace GameFlow {

/// Returns a different number for each run of the game. Tests start the game several times in one process,
/// and values that were cached in one run must not be used in the next.
int GetGameRun();

/// Returns the container with the services of the game. They are destroyed when the current run of the game
/// ends.
engine::Container& GetContainerOfRun();

}
