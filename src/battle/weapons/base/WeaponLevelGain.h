#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

DECLARE_ENUM(WeaponType)

/// What a weapon gains by a level, where one number says it all: more pieces at once, or so many per cent
/// more damage. Otherwise both are 0.
struct WeaponLevelGain {
    int pieces = 0;  ///< How many there are now.
    int percent = 0;

    static WeaponLevelGain Find(WeaponType type, int level);
};

}
