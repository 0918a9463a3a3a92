#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// The result of a match for the player. If two players share the device, Win means that the left one has
/// won.
NAMED_ENUM(ResultScreenType, int, None = 0, Win = 1, Defeat = 2, Draw = 3)

}
