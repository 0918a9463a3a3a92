#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// How a chest came to the player, which decides what is in it.
NAMED_ENUM(RouletteChestType, int, Free = 0, Ad = 1, Gold = 2, Simple = 3, Crystal = 4, CrystalFake = 5)

}
