#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// How the player got a chest, which determines its contents. CrystalFake is for players who need no cards.
NAMED_ENUM(RouletteChestType, int, Free = 0, Ad = 1, Gold = 2, Simple = 3, Crystal = 4, CrystalFake = 5)

}
