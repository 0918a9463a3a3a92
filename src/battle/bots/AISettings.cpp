#include "battle/bots/AISettings.h"

namespace GameFlow {

void AISettings::SetMainSettings(float cleverness) {
    defaultCleverness = currentCleverness = cleverness;
}

void AISettings::SetErrorSetting(float minSpeed, float maxSpeed) {
    minErrorSpeed = minSpeed;
    maxErrorSpeed = maxSpeed;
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

AISettings AISettings::GetDefaultSettings(AIType type) {
    AISettings settings;
    settings.Type = type;
    if (type == AIType::Easy) {
        settings.SetMainSettings(5);
        settings.SetErrorSetting(0.005f, 0.2f);
        settings.SetMovingSettingIfWasDamaged(45, 30, 60);
        settings.SetMovingSettingIfNotDamaged(0, 20, 40);
    }
    return settings;
}

}
