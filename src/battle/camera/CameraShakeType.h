#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// How the battle camera shakes.
NAMED_ENUM(CameraShakeType, int, Default = 0, MediumShake = 1, HardShake = 2, EasyShake = 3, None = 4,
           TankDeathShake = 5, StoneFall = 6)

}
