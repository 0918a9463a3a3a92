#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// What the phone may remind the player of.
NAMED_ENUM(LocalNotificationType, int, Debug = 0, Daily = 1, DailyGift = 2, StartEvent = 3)

}
