#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// The moments at which a weapon can show an effect. Additional effects have no fixed moment: each class of
/// weapons uses them in its own way.
NAMED_ENUM(WeaponEffectType, int, None = 0, OnCollissionForTerrain = 1, OnShoot = 2, AfterShoot = 3,
           OnActivate = 4, OnCollision = 5, OnHit = 6, OnDivide = 7, OnExplosion = 8, IdleEffect = 9,
           SecondIdleEffect = 10, Trail = 11, SecondTrail = 12, AdditionalEffect = 13,
           SecondAdditionalEffect = 14, ThirdAdditionalEffect = 15, FourthAdditionalEffect = 16)

}
