#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Type.h"

namespace GameFlow {

NAMED_ENUM(AIType, int, Default = 0, Easy = 1, FakeUser = 2)

/// How a bot drives and aims. For each situation there are the chance in percent that the bot drives, and the
/// shortest and the longest drive, in percent of the time for which the fuel lasts. Drives may be longer than
/// 100 percent.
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

    /// Chance in percent that the bot makes a projectile split or explode in flight, as a player does with a
    /// tap.
    float defaultCleverness = 10;

    // The next six values aren't used: bots aim with the match's aiParameters. Stored settings may still
    // contain these values.
    float currentCleverness = 10;
    float maxErrorDistance = 0;
    float minErrorSpeed = 0.005f;
    float maxErrorSpeed = 0.09f;
    float minManualTargetingAngle = 60;
    float maxManualTargetingAngle = 80;

    /// Before a bot stops after a drive, it often drives a little to and fro, as if it looked for the best
    /// place. The first of these short drives lasts this many seconds.
    float maxAdjustTime = 0.9f;
    /// Before a bot stops, it often drives a little to and fro. Each of these short drives is this many
    /// seconds shorter than the one before.
    float decreaseAdjustTime = 0.3f;
    float minTimeForTargeting = 0.1f;
    float maxTimeForTargeting = 0.3f;

    // The chance that a bot drives in its turn, and the length of the drive: first for a bot that was hit
    // since its last turn, then for one that wasn't. Chances are in percent, lengths in percent of the time
    // for which the fuel lasts.
    float movingProbabilityPercentIfWasDamaged = 75;
    float minMoveTimeIfWasDamaged = 30;
    float maxMoveTimeIfWasDamaged = 60;
    float movingProbabilityPercentIfNotDamaged = 25;
    float minMoveTimeIfNotDamaged = 20;
    float maxMoveTimeIfNotDamaged = 40;

    // The chance that a bot drives if an enemy is in its line of fire, in percent, and the length of the
    // drive, in percent of the time for which the fuel lasts. The first three values are for a bot that has a
    // weapon that flies straight and was hit since its last turn. The others are for a bot without such a
    // weapon.
    float movingProbabilityPercentIfHasDirectWeapon = 40;
    float minMoveTimeIfHasDirectWeapon = 30;
    float maxMoveTimeIfHasDirectWeapon = 50;
    float movingProbabilityPercentIfNoDirectWeapon = 85;
    float minMoveTimeIfNoDirectWeapon = 30;
    float maxMoveTimeIfNoDirectWeapon = 50;

    // The chance that a bot drives if it stands in fire, acid or the like, in percent, and the length of the
    // drive, in percent of the time for which the fuel lasts.
    float movingProbabilityPercentIfBadEnv = 100;
    float minMoveTimeIfBadEnv = 20;
    float maxMoveTimeIfBadEnv = 30;

    // The chance that a bot drives towards a crate that it can reach, in percent, and the length of the
    // drive, in percent of the time for which the fuel lasts.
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
