#pragma once

namespace GameFlow {

/// A number for this run of the game. Tests start several in one process, and what one run has cached or
/// ended means nothing to the next.
int GetGameRun();

}
