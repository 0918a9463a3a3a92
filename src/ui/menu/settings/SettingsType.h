#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// Settings that the player can switch on and off.
NAMED_ENUM(SettingsType, int, Sound = 0, Music = 1, Vibration = 2, Notifications = 3)

}
