#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// What can lie on the ground for some rounds. Flame and Ice share a place and are laid as IceAndFlame.
NAMED_ENUM(WeaponOnTerrainType, int, None = 0, Flame = 1, Ice = 2, Acid = 3, Radiation = 4, Smoke = 5,
           RepairZone = 6, IceAndFlame = 7)

/// When it acts on a tank: once as the tank's turn begins, or all the time while somebody aims.
NAMED_ENUM(RoundActivationType, int, None = 0, InEndRound = 1, DuringRound = 2)

}
