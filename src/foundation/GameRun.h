#pragma once

namespace engine {
class Container;
}

namespace GameFlow {

/// A number for this run of the game. Tests start several in one process, and what one run has cached or
/// ended means nothing to the next.
int GetGameRun();

/// Ends together with it.
engine::Container& GetContainerOfRun();

}
