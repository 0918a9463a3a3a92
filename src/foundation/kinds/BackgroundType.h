#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// The grounds to fight on. Messages and saved progress hold the numbers, so they never change.
NAMED_ENUM(BackgroundType, int, None = 0, Canyon = 1, CanyonTest = 4, Chinatown = 2, Port = 3, Sidney = 5)

}
