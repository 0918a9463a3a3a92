/*
 * Fills groups of bot settings and builds the preset for a type of bot. The setters store their
 * values as given, without checking that a minimum is below its maximum or that a chance lies
 * between 0 and 100. A preset starts from the defaults of the struct, and the setters then replace
 * whole groups.
 */
#include "battle/bots/AISettings.h"

namespace GameFlow {

void AISettings::SetMainSettings(float cleverness) {
    defaultCleverness = currentCleverness = cleverness;
}

void AISettings::SetErrorSetting(float minSpeed, float maxSpeed) {
    minErrorSpeed = minSpeed;
    maxErrorSpeed = maxSpeed;
}

void AISettings::SetTargetingSetting(float minAngle, float maxAngle, float minTime, float maxTime) {
    minManualTargetingAngle = minAngle;
    maxManualTargetingAngle = maxAngle;
    minTimeForTargeting = minTime;
    maxTimeForTargeting = maxTime;
}

void AISettings::SetAdjustTime(float most, float decrease) {
    maxAdjustTime = most;
    decreaseAdjustTime = decrease;
}

void AISettings::SetMovingSettingIfWasDamaged(float probabilityPercent, float minTime, float maxTime) {
    movingProbabilityPercentIfWasDamaged = probabilityPercent;
    minMoveTimeIfWasDamaged = minTime;
    maxMoveTimeIfWasDamaged = maxTime;
}

void AISettings::SetMovingSettingIfNotDamaged(float probabilityPercent, float minTime, float maxTime) {
    movingProbabilityPercentIfNotDamaged = probabilityPercent;
    minMoveTimeIfNotDamaged = minTime;
    maxMoveTimeIfNotDamaged = maxTime;
}

void AISettings::SetMovingSettingIfHasDirectWeapon(float probabilityPercent, float minTime, float maxTime) {
    movingProbabilityPercentIfHasDirectWeapon = probabilityPercent;
    minMoveTimeIfHasDirectWeapon = minTime;
    maxMoveTimeIfHasDirectWeapon = maxTime;
}

void AISettings::SetMovingSettingIfNoDirectWeapon(float probabilityPercent, float minTime, float maxTime) {
    movingProbabilityPercentIfNoDirectWeapon = probabilityPercent;
    minMoveTimeIfNoDirectWeapon = minTime;
    maxMoveTimeIfNoDirectWeapon = maxTime;
}

void AISettings::SetMovingSettingIfBadEnv(float probabilityPercent, float minTime, float maxTime) {
    movingProbabilityPercentIfBadEnv = probabilityPercent;
    minMoveTimeIfBadEnv = minTime;
    maxMoveTimeIfBadEnv = maxTime;
}

void AISettings::SetMovingBonusBoxSettings(float probabilityPercent, float minTime) {
    movingProbabilityPercentIfBonus = probabilityPercent;
    minMoveTimeIfBonus = minTime;
}

// Default and FakeUser differ only in Type here, as both keep the other initial values of the
// struct.
AISettings AISettings::GetDefaultSettings(AIType type) {
    AISettings settings;
    settings.Type = type;
    if (type == AIType::Easy) {
        // Both draws must succeed, and 0.05 * 0.05 = 0.0025, so an Easy bot starts the action
        // about once in 400 shots instead of once in 100.
        settings.SetMainSettings(5);
        settings.SetErrorSetting(0.005f, 0.2f);
        // The chances drop from 75 to 45 and from 25 to 0 percent, while the drive times repeat
        // the defaults.
        settings.SetMovingSettingIfWasDamaged(45, 30, 60);
        settings.SetMovingSettingIfNotDamaged(0, 20, 40);
    }
    return settings;
}

}
