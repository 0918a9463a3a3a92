#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// What a projectile does when one of its activation rules applies. Each class of projectiles decides what
/// the action means: with Physic, for example, one projectile turns to an enemy and another one hovers.
NAMED_ENUM(WeaponActionType, int, None = 0, Divided = 1, DestroyTerrain = 2, Bounces = 3, Physic = 4,
           FlagArea = 5, BurstFire = 6, Explosion = 7)

}
