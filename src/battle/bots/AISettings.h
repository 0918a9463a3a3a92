#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Type.h"

namespace GameFlow {

NAMED_ENUM(AIType, int, Default = 0, Easy = 1, FakeUser = 2)

/// How likely a bot drives in some situation, and for how long.
struct AIMoveChance {
    FIELDS(AIMoveChance, void, probabilityPercent, minTime, maxTime)

    float probabilityPercent = 0;
    float minTime = 0;  ///< In percent of the time that its fuel lasts.
    float maxTime = 0;
};

/// How a bot drives and aims.
struct AISettings {
    FIELDS(AISettings, void, defaultCleverness, maxAdjustTime, decreaseAdjustTime, minTimeForTargeting,
           maxTimeForTargeting, ifWasDamaged, ifNotDamaged, ifHasDirectWeapon, ifNoDirectWeapon, ifBadEnv,
           ifBonus, Type)

    float defaultCleverness =
        10;                      ///< How likely it sets off a flying weapon at the right moment, in percent.
    float maxAdjustTime = 0.9f;  ///< Seconds of the first correction after a drive,
    float decreaseAdjustTime = 0.3f;  ///< and so much less for each further one.
    float minTimeForTargeting = 0.1f;
    float maxTimeForTargeting = 0.3f;

    AIMoveChance ifWasDamaged = {75, 30, 60};  ///< Since its last turn.
    AIMoveChance ifNotDamaged = {25, 20, 40};
    AIMoveChance ifHasDirectWeapon = {40, 30, 50};  ///< An enemy stands in its line of fire,
    AIMoveChance ifNoDirectWeapon = {85, 30, 50};   ///< and it has nothing that flies straight.
    AIMoveChance ifBadEnv = {100, 20, 30};          ///< It stands in fire, acid or the like.
    AIMoveChance ifBonus = {100, 90, 90};           ///< It can reach a crate.
    AIType Type = AIType::Default;

    static AISettings GetDefaultSettings(AIType type);
};

}
