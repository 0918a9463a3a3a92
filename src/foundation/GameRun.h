#pragma once

namespace engine {
class Container;
}

namespace GameFlow {

/// Returns a different number for each run of the game. Tests start the game several times in one process,
/// and values that were cached in one run must not be used in the next.
int GetGameRun();

/// Returns the container of the current run of the game. Its services are destroyed when that run ends.
engine::Container& GetContainerOfRun();

}
