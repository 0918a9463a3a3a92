#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// The moments at which a weapon can play a sound.
NAMED_ENUM(WeaponSoundType, int, None = 0, OnShoot = 1, OnActivate = 2, OnCollision = 3,
           OnCollissionForTerrain = 4, OnCollissionForTank = 5, OnDivide = 6, OnExplosion = 7, OnFly = 8,
           IdleSound = 9, WeaponMarkSound = 10, SecondIdleSound = 11, AdditionalSound = 12,
           SecondAdditionalSound = 13, ThirdAdditionalSound = 14)

}
