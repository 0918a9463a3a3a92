#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// The grounds. Their numbers are saved and sent to opponents, so they must never change.
NAMED_ENUM(BackgroundType, int, None = 0, Canyon = 1, CanyonTest = 4, Chinatown = 2, Port = 3, Sidney = 5)

}
