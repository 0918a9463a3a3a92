#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// The moments of a match at which a surprise in the background can start.
NAMED_ENUM(SurpriseMoment, int, None = 0, Turn = 1, Shot = 2, Blast = 3, PerfectShot = 4, End = 5)

}
