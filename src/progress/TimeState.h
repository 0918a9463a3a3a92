#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// What is known about the clock of the phone.
NAMED_ENUM(TimeState, int, None = 0, Normal = 1, Cheated = 2, Undefined = 3)

}
