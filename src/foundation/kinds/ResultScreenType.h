#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// How a match ended for the player. With two players on one device, Win is the left one's.
NAMED_ENUM(ResultScreenType, int, None = 0, Win = 1, Defeat = 2, Draw = 3)

}
