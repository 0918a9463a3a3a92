#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// What protects the player's tank, and is shown in the upper corners of the screen.
NAMED_ENUM(UpperCornerEffectType, int, None = 0, ShieldBarrier = 1)

}
