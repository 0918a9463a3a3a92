#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// What a shot can meet.
NAMED_ENUM(CollideObjectType, int, None = 0, Tank = 1, Terrain = 2, All = 3)

}
