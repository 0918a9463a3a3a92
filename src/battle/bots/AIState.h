#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// What a bot is doing in its turn.
NAMED_ENUM(AIState, int, None = 0, Prepare = 1, Waiting = 2, Moving = 3, Braking = 4, Targeting = 5,
           Shooting = 6, Dying = 7)

}
