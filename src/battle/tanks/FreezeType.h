#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// What ice does to a tank: CantMove stops the tank, and DecreaseSpeed slows it down.
NAMED_ENUM(FreezeType, int, None = 0, CantMove = 1, DecreaseSpeed = 2)

}
