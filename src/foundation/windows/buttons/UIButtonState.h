#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// What lies on a UIButton besides its words.
NAMED_ENUM(UIButtonState, int, Normal = 0, Notification = 1, Locked = 2)

}
