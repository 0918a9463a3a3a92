#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// The kinds of shakes of the battle camera.
NAMED_ENUM(CameraShakeType, int, Default = 0, MediumShake = 1, HardShake = 2, EasyShake = 3, None = 4,
           TankDeathShake = 5, StoneFall = 6)

}
