#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// The marks that weapons leave on the ground.
NAMED_ENUM(DecalType, int, None = 0, Explosion_1 = 1, Explosion_2 = 2, Explosion_3 = 3, Fire_1 = 4,
           RailGun = 5, Frostbite = 6, Frostblast = 7, Nuke = 8, Auger = 9, Acid_1 = 10, Acid_2 = 11,
           AssaultDrones = 12, Lightning = 13, Hyperblast = 14, Flash = 15)

}
