/*
 * Numbers the game events; saved data and event keys hold these numbers.
 */
#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

NAMED_ENUM(GameEventType, int, None = 0, Halloween = 1)

}
