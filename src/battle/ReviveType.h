#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// What the player gave to go on after losing the tank.
NAMED_ENUM(ReviveType, int, None = 0, Gems = 1, Video = 2)

}
