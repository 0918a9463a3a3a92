#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Type.h"

namespace GameFlow {

DECLARE_ENUM(WeaponType)

/// What a shot of the lesson does when it lands near the opponent, and how the player is asked to aim it.
class TutorialDamageInfo {
    FIELDS(TutorialDamageInfo, void, weaponType, damagePercent, angle)

public:
    WeaponType weaponType{};
    int damagePercent = 0;  ///< Of the opponent's full health.
    float angle = 45;       ///< Of the yellow dots, in degrees.
};

}
