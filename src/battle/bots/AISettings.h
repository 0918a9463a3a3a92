#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Type.h"

namespace GameFlow {

/// Easy bots drive less often, and FakeUser bots also drive back a little. All bots of the game are Default.
NAMED_ENUM(AIType, int, Default = 0, Easy = 1, FakeUser = 2)

/// How a bot outside of the story drives and aims. Three values for each situation say whether the bot
/// drives, and how long: the chance in percent, and the shortest and the longest drive, in percent of the
/// time for which the fuel lasts.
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

    /// How readily the bot starts the action of a flying projectile, as a player does with a tap. Two draws
    /// with this chance in percent must both succeed, so 10 means about one shot in a hundred.
    float defaultCleverness = 10;

    // Never read: the match's aiParameters say how well bots aim.
    float currentCleverness = 10;
    float maxErrorDistance = 0;
    float minErrorSpeed = 0.005f;
    float maxErrorSpeed = 0.09f;
    float minManualTargetingAngle = 60;
    float maxManualTargetingAngle = 80;

    // Before a bot stops, it often drives a little to and fro, as if it looked for the best place.
    float maxAdjustTime = 0.9f;       ///< Seconds of the first of these short drives.
    float decreaseAdjustTime = 0.3f;  ///< Each further one is shorter by this many seconds.

    // Seconds between aiming and the shot.
    float minTimeForTargeting = 0.1f;
    float maxTimeForTargeting = 0.3f;

    // For a bot that was hit since its last turn, and for one that wasn't.
    float movingProbabilityPercentIfWasDamaged = 75;
    float minMoveTimeIfWasDamaged = 30;
    float maxMoveTimeIfWasDamaged = 60;
    float movingProbabilityPercentIfNotDamaged = 25;
    float minMoveTimeIfNotDamaged = 20;
    float maxMoveTimeIfNotDamaged = 40;

    // If an enemy is in the line of fire: for a bot that was hit and has a weapon that flies straight, and
    // for a bot without such a weapon.
    float movingProbabilityPercentIfHasDirectWeapon = 40;
    float minMoveTimeIfHasDirectWeapon = 30;
    float maxMoveTimeIfHasDirectWeapon = 50;
    float movingProbabilityPercentIfNoDirectWeapon = 85;
    float minMoveTimeIfNoDirectWeapon = 30;
    float maxMoveTimeIfNoDirectWeapon = 50;

    // For a bot on a patch that does damage.
    float movingProbabilityPercentIfBadEnv = 100;
    float minMoveTimeIfBadEnv = 20;
    float maxMoveTimeIfBadEnv = 30;

    // For a bot that can reach a crate. This drive has only one length.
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
