#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// The kinds of advertisements: a film that the player chooses to watch for a reward, one that interrupts the
/// game, and a strip at the edge of the screen.
NAMED_ENUM(AdModule, int, None = 0, Rewarded = 1, Interstitial = 2, Banner = 4)

}
