#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Type.h"

namespace GameFlow {

DECLARE_ENUM(WeaponType)

/// A shot of the player in the tutorial match: the weapon, the aim that the yellow dots show, and the damage.
class TutorialDamageInfo {
    FIELDS(TutorialDamageInfo, void, weaponType, damagePercent, angle)

public:
    WeaponType weaponType{};
    int damagePercent = 0;  ///< Percentage of the opponent's full health.
    float angle = 45;       ///< In degrees.
};

}
