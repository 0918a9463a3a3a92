#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// How the player holds the phone, or how a layout wants it.
NAMED_ENUM(GUILayouterRotationType, int, Both = 0, Portrait = 1, Landscape = 2)

}
