#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// A protection of the player's tank that is shown in the upper corners of the screen.
NAMED_ENUM(UpperCornerEffectType, int, None = 0, ShieldBarrier = 1)

}
