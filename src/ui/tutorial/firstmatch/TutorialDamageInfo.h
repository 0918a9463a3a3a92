#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Type.h"

namespace GameFlow {

DECLARE_ENUM(WeaponType)

/// How the player is asked to aim a shot of the tutorial, and how much the shot hurts the opponent.
class TutorialDamageInfo {
    FIELDS(TutorialDamageInfo, void, weaponType, damagePercent, angle)

public:
    WeaponType weaponType{};
    int damagePercent = 0;  ///< Percentage of the opponent's full health.
    float angle = 45;       ///< Angle of the yellow dots, in degrees.
};

}
