#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// Looks of buttons that code can choose. UiSettings.yaml describes them.
NAMED_ENUM(ButtonType, int, Green = 0, Yellow = 1, Violet = 2)

}
