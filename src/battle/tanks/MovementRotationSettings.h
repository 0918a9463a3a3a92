#pragma once

#include "engine/core/Type.h"

namespace GameFlow {

/// How quickly a tank tilts with the slope of the ground.
struct MovementRotationSettings {
    FIELDS(MovementRotationSettings, void, forceChangeAngle, firstIntervalRotationDuration,
           secondIntervalRotationDuration, thirdIntervalRotationDuration, isNeedIgnoreAngle, ignoreAngle)

    /// If true, a tank that still turns to one slope can already begin to turn to the next one.
    bool forceChangeAngle = false;
    // Seconds in which the tank turns by less than 30 degrees, by 30 to 60 degrees, and by more.
    float firstIntervalRotationDuration = 0.1f;
    float secondIntervalRotationDuration = 0.2f;
    float thirdIntervalRotationDuration = 0.3f;
    bool isNeedIgnoreAngle = false;
    /// With isNeedIgnoreAngle, a driving tank ignores slopes that would turn it by more degrees than this.
    float ignoreAngle = 0;

    float GetRotationDuration(float angle) const {
        return angle < 30    ? firstIntervalRotationDuration
               : angle <= 60 ? secondIntervalRotationDuration
                             : thirdIntervalRotationDuration;
    }
};

}
