#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// The contents of a crate: a new weapon (Weapon), or the weapons that the tank has used up (WeaponRegular).
/// No crate brings health.
NAMED_ENUM(BonusType, int, Weapon = 0, Health = 1, WeaponRegular = 2)

}
