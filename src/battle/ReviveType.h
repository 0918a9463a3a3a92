#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// How the player has paid for the revival of the tank.
NAMED_ENUM(ReviveType, int, None = 0, Gems = 1, Video = 2)

}
