#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// Kinds of notifications that the device shows while the game is closed.
NAMED_ENUM(LocalNotificationType, int, Debug = 0, Daily = 1, DailyGift = 2, StartEvent = 3)

}
