#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Type.h"

namespace GameFlow {

NAMED_ENUM(AIType, int, Default = 0, Easy = 1, FakeUser = 2)

/// How a bot drives and aims. Whether it drives in some situation is a chance in percent, and for how long
/// lies between two shares, in percent too, of AI::GetTimeBudget. They may be more than 100.
struct AISettings {
    FIELDS(AISettings, void, defaultCleverness, currentCleverness, maxErrorDistance, minErrorSpeed,
           maxErrorSpeed, minManualTargetingAngle, maxManualTargetingAngle, maxAdjustTime, decreaseAdjustTime,
           minTimeForTargeting, maxTimeForTargeting, movingProbabilityPercentIfWasDamaged,
           minMoveTimeIfWasDamaged, maxMoveTimeIfWasDamaged, movingProbabilityPercentIfNotDamaged,
           minMoveTimeIfNotDamaged, maxMoveTimeIfNotDamaged, movingProbabilityPercentIfHasDirectWeapon,
           minMoveTimeIfHasDirectWeapon, maxMoveTimeIfHasDirectWeapon,
           movingProbabilityPercentIfNoDirectWeapon, minMoveTimeIfNoDirectWeapon, maxMoveTimeIfNoDirectWeapon,
           movingProbabilityPercentIfBadEnv, minMoveTimeIfBadEnv, maxMoveTimeIfBadEnv,
           movingProbabilityPercentIfBonus, minMoveTimeIfBonus, Type)

    float defaultCleverness = 10;  ///< How likely it sets off a weapon in flight, in percent.

    // The bots of today aim with the match's aiParameters instead; records may still hold these.
    float currentCleverness = 10;
    float maxErrorDistance = 0;
    float minErrorSpeed = 0.005f;
    float maxErrorSpeed = 0.09f;
    float minManualTargetingAngle = 60;
    float maxManualTargetingAngle = 80;

    float maxAdjustTime = 0.9f;       ///< Seconds of the first correction after a drive,
    float decreaseAdjustTime = 0.3f;  ///< and so much less for each further one.
    float minTimeForTargeting = 0.1f;
    float maxTimeForTargeting = 0.3f;

    // It was hit since its last turn, or not.
    float movingProbabilityPercentIfWasDamaged = 75;
    float minMoveTimeIfWasDamaged = 30;
    float maxMoveTimeIfWasDamaged = 60;
    float movingProbabilityPercentIfNotDamaged = 25;
    float minMoveTimeIfNotDamaged = 20;
    float maxMoveTimeIfNotDamaged = 40;

    // An enemy stands in its line of fire, and it has something that flies straight, or not.
    float movingProbabilityPercentIfHasDirectWeapon = 40;
    float minMoveTimeIfHasDirectWeapon = 30;
    float maxMoveTimeIfHasDirectWeapon = 50;
    float movingProbabilityPercentIfNoDirectWeapon = 85;
    float minMoveTimeIfNoDirectWeapon = 30;
    float maxMoveTimeIfNoDirectWeapon = 50;

    // It stands in fire, acid or the like.
    float movingProbabilityPercentIfBadEnv = 100;
    float minMoveTimeIfBadEnv = 20;
    float maxMoveTimeIfBadEnv = 30;

    // It can reach a crate.
    float movingProbabilityPercentIfBonus = 100;
    float minMoveTimeIfBonus = 90;

    AIType Type = AIType::Default;

    void SetMainSettings(float cleverness);
    void SetErrorSetting(float minSpeed, float maxSpeed);
    void SetTargetingSetting(float minAngle, float maxAngle, float minTime, float maxTime);
    void SetAdjustTime(float most, float decrease);
    void SetMovingSettingIfWasDamaged(float probabilityPercent, float minTime, float maxTime);
    void SetMovingSettingIfNotDamaged(float probabilityPercent, float minTime, float maxTime);
    void SetMovingSettingIfHasDirectWeapon(float probabilityPercent, float minTime, float maxTime);
    void SetMovingSettingIfNoDirectWeapon(float probabilityPercent, float minTime, float maxTime);
    void SetMovingSettingIfBadEnv(float probabilityPercent, float minTime, float maxTime);
    void SetMovingBonusBoxSettings(float probabilityPercent, float minTime);

    static AISettings GetDefaultSettings(AIType type);
};

}
