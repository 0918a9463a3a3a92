#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

DECLARE_ENUM(WeaponType)

/// What a weapon gains by a level, worked out from its template.
struct WeaponLevelGain {
    int pieces = 0;   ///< More pieces: so many at once now,
    int percent = 0;  ///< or so much more damage by each hit.

    // Where no number says it.
    bool hasMorePieces = false;
    bool hasMoreDamage = false;
    bool staysLonger = false;  ///< On the ground.

    static WeaponLevelGain Find(WeaponType type, int level);
};

}
