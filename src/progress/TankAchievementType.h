#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// What the player can achieve with one tank, level by level.
NAMED_ENUM(TankAchievementType, int, None = 0, Win = 1, Upgrade = 2, Destroy = 3)

}
