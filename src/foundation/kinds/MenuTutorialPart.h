#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// The parts of the tutorial in the menu.
NAMED_ENUM(MenuTutorialPart, int, None = 0, ShowPlayButton = 1, ShowShopButton = 2)

}
