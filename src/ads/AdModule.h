#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// The kinds of advertisements: a video that the player chooses to watch for a reward, a video that
/// interrupts the game, and a banner at the edge of the screen.
NAMED_ENUM(AdModule, int, None = 0, Rewarded = 1, Interstitial = 2, Banner = 4)

}
