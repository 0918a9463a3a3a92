#pragma once

#include "engine/core/Type.h"

namespace GameFlow {

/// How quickly a tank tilts with the slope of the ground.
struct MovementRotationSettings {
    FIELDS(MovementRotationSettings, void, forceChangeAngle, firstIntervalRotationDuration,
           secondIntervalRotationDuration, thirdIntervalRotationDuration, isNeedIgnoreAngle, ignoreAngle)

    /// If true, a tank that still turns to one slope can already begin to turn to the next one.
    bool forceChangeAngle = false;
    float firstIntervalRotationDuration = 0.1f;  ///< Seconds in which the tank turns by less than 30 degrees.
    float secondIntervalRotationDuration = 0.2f;  ///< Seconds in which the tank turns by 30 to 60 degrees.
    float thirdIntervalRotationDuration = 0.3f;  ///< Seconds in which the tank turns by more than 60 degrees.
    bool isNeedIgnoreAngle = false;
    /// If isNeedIgnoreAngle is true, a driving tank ignores slopes that would turn it by more degrees than
    /// this.
    float ignoreAngle = 0;

    float GetRotationDuration(float angle) const {
        return angle < 30    ? firstIntervalRotationDuration
               : angle <= 60 ? secondIntervalRotationDuration
                             : thirdIntervalRotationDuration;
    }
};

}
