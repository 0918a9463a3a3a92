#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// The path of a projectile. Gravity acts only on PhysicalArc.
NAMED_ENUM(WeaponFlyType, int, PhysicalArc = 0, Direct = 1, Curve = 2)

}
