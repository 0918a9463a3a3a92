#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// Kinds of chests. The number of chests that the player has is stored under these names.
NAMED_ENUM(ChestsType, int, None = 0, Free = 1, Simple = 2, Gold = 3, OrdinaryGold = 4, Crystal = 5,
           Silver = 6)

}
