#pragma once

namespace engine {
class Container;
}

namespace GameFlow {

/// A different number for each run of the game, so that tests in one process don't share cached values.
int GetGameRun();

/// The container with the services of the game. They are destroyed when the current run ends.
engine::Container& GetContainerOfRun();

}
