#pragma once

#include "engine/core/Type.h"

namespace GameFlow {

/// How quickly a tank turns to the ground below it.
struct MovementRotationSettings {
    FIELDS(MovementRotationSettings, void, forceChangeAngle, firstIntervalRotationDuration,
           secondIntervalRotationDuration, thirdIntervalRotationDuration, isNeedIgnoreAngle, ignoreAngle)

    bool forceChangeAngle = false;                ///< Each step on a drive begins a new turn.
    float firstIntervalRotationDuration = 0.1f;   ///< Seconds for less than 30 degrees,
    float secondIntervalRotationDuration = 0.2f;  ///< for up to 60,
    float thirdIntervalRotationDuration = 0.3f;   ///< and for more.
    bool isNeedIgnoreAngle = false;
    float ignoreAngle = 0;  ///< While it drives, it drives over whatever is steeper than that.

    float GetRotationDuration(float angle) const {
        return angle < 30    ? firstIntervalRotationDuration
               : angle <= 60 ? secondIntervalRotationDuration
                             : thirdIntervalRotationDuration;
    }
};

}
