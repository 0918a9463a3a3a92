#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// Whether the device is held upright or sideways. Both is for layouts that fit in either case.
NAMED_ENUM(GUILayouterRotationType, int, Both = 0, Portrait = 1, Landscape = 2)

}
