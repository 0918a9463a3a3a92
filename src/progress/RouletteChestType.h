#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// How the player got a chest, which determines its contents. CrystalFake is a crystal chest for a player who
/// has nothing left to upgrade.
NAMED_ENUM(RouletteChestType, int, Free = 0, Ad = 1, Gold = 2, Simple = 3, Crystal = 4, CrystalFake = 5)

}
