#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// What the player has to do to open the chest after a match.
NAMED_ENUM(OpenButtonType, int, FreeChest = 0, Video = 1, RateUs = 2)

}
