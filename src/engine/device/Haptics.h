#pragma once

#include "engine/core/Enum.h"

namespace engine {

/// How the device trembles in the player's hands.
NAMED_ENUM(Haptic, int, Selection = 0, Success = 1, Warning = 2, Failure = 3, LightImpact = 4,
           MediumImpact = 5, HeavyImpact = 6, None = 7)

/// Lets all pads tremble that can. The Journal tells what was played, also where there is none.
class Haptics {
public:
    void Play(Haptic haptic);
};

}
