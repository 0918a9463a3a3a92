#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

DECLARE_ENUM(WeaponType)

/// The improvement of a weapon from one level to the next, worked out from its template.
struct WeaponLevelGain {
    int pieces = 0;   ///< The new number of pieces if there are more, otherwise 0.
    int percent = 0;  ///< How much more damage each hit does, or 0 if pieces differ in that.

    // These are shown to the player if both numbers are 0.
    bool hasMorePieces = false;
    bool hasMoreDamage = false;
    bool staysLonger = false;  ///< Fire, ice or the like lies on the ground for more rounds.

    static WeaponLevelGain Find(WeaponType type, int level);
};

}
