#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// What can grow or smoulder along the edge of the ground.
NAMED_ENUM(BezierPlatformType, int, Grass = 0, SmallExplodeCrater = 1, MediumExplodeCrater = 2,
           LargeExplodeCrater = 3, FrozenMediumExplodeCrater = 4, AssaultDronesCrater = 5,
           NukeExplodeCrater = 6, Hyperblast = 7, PortGrass = 8, ChinaGrass = 9, SidneyGrass = 10)

}
