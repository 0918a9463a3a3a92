#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// How the player holds the device, or for which of these positions a layout is made.
NAMED_ENUM(GUILayouterRotationType, int, Both = 0, Portrait = 1, Landscape = 2)

}
