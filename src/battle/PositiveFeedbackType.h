#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// The banners that praise or warn a player during a match.
NAMED_ENUM(PositiveFeedbackType, int, None = 0, HitDamage = 1, Combo = 2, Both = 3, NoFuel = 4, Custom = 5,
           Hit = 6, CriticalHit = 7, PerfectShot = 8, ToughNut = 9, DoubleKill = 10, TripleKill = 11)

}
