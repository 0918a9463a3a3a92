#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// What a projectile can collide with.
NAMED_ENUM(CollideObjectType, int, None = 0, Tank = 1, Terrain = 2, All = 3)

}
