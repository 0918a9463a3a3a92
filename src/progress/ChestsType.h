#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// The kinds of chests. How many the player owns is stored under their names.
NAMED_ENUM(ChestsType, int, None = 0, Free = 1, Simple = 2, Gold = 3, OrdinaryGold = 4, Crystal = 5,
           Silver = 6)

}
