#pragma once

#include "engine/core/Enum.h"

namespace engine {

/// Kinds of vibration, for events such as a success or a light impact.
NAMED_ENUM(Haptic, int, Selection = 0, Success = 1, Warning = 2, Failure = 3, LightImpact = 4,
           MediumImpact = 5, HeavyImpact = 6, None = 7)

/// Lets connected gamepads vibrate. The Journal records each call, even if there is no gamepad.
class Haptics {
public:
    void Play(Haptic haptic);
};

}
