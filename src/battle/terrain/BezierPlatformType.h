#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// The kinds of strips that run along the surface of the ground: grass, or the edge of a crater.
NAMED_ENUM(BezierPlatformType, int, Grass = 0, SmallExplodeCrater = 1, MediumExplodeCrater = 2,
           LargeExplodeCrater = 3, FrozenMediumExplodeCrater = 4, AssaultDronesCrater = 5,
           NukeExplodeCrater = 6, Hyperblast = 7, PortGrass = 8, ChinaGrass = 9, SidneyGrass = 10)

}
