#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// The looks that code gives to a button; UiSettings.yaml describes them.
NAMED_ENUM(ButtonType, int, Green = 0, Yellow = 1, Violet = 2)

}
