#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// Whether a tank drives or brakes.
NAMED_ENUM(MovingState, int, None = 0, MoveLeft = 1, MoveRight = 2, Braking = 3)

}
