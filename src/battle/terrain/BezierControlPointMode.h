#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// How the two control points beside a point of a spline are coupled. If one of them is moved, the other
/// stays (Free), turns with it (Aligned) or mirrors it (Mirrored).
NAMED_ENUM(BezierControlPointMode, int, Free = 0, Aligned = 1, Mirrored = 2)

}
