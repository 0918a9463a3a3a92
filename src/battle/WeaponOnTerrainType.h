#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// The kinds of patches. Flame and Ice replace each other, so both are stored as IceAndFlame.
NAMED_ENUM(WeaponOnTerrainType, int, None = 0, Flame = 1, Ice = 2, Acid = 3, Radiation = 4, Smoke = 5,
           RepairZone = 6, IceAndFlame = 7)

/// When a patch acts on tanks. InEndRound, despite its name: at the beginning of each turn. Damage then
/// reaches only the team whose turn it is. DuringRound: all the time while somebody aims.
NAMED_ENUM(RoundActivationType, int, None = 0, InEndRound = 1, DuringRound = 2)

}
