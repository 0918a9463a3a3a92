#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// What ice does to a tank: it stands still, or it crawls.
NAMED_ENUM(FreezeType, int, None = 0, CantMove = 1, DecreaseSpeed = 2)

}
