#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// Kinds of rewards for missions, and for the player's progress in a game event.
NAMED_ENUM(EventMissionRewardType, int, None = 0, Coins = 1, Gems = 2, GoldChest = 3, Final = 4)

}
