#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// The one thing that a weapon does when one of its rules fires. A kind decides what it means: Physic, for
/// example, turns one weapon to an enemy and lets another one hover.
NAMED_ENUM(WeaponActionType, int, None = 0, Divided = 1, DestroyTerrain = 2, Bounces = 3, Physic = 4,
           FlagArea = 5, BurstFire = 6, Explosion = 7)

}
