#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// Whether the clock of the device can be trusted.
NAMED_ENUM(TimeState, int, None = 0, Normal = 1, Cheated = 2, Undefined = 3)

}
