#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// Achievements that the player reaches with a single tank. Each achievement has several levels.
NAMED_ENUM(TankAchievementType, int, None = 0, Win = 1, Upgrade = 2, Destroy = 3)

}
