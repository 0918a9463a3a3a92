#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// What happens to the two points beside one that a line goes through, when one of them is moved: the other
/// stays, turns with it, or mirrors it.
NAMED_ENUM(BezierControlPointMode, int, Free = 0, Aligned = 1, Mirrored = 2)

}
