#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// The result of a match for the player, or for the left one if two players share the device.
NAMED_ENUM(ResultScreenType, int, None = 0, Win = 1, Defeat = 2, Draw = 3)

}
