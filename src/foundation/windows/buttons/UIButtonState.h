#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// What is shown on a UIButton: nothing, a badge or a lock.
NAMED_ENUM(UIButtonState, int, Normal = 0, Notification = 1, Locked = 2)

}
