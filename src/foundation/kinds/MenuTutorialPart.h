/*
 * Numbers the two button steps of the menu tutorial, with 0 for none.
 */
#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

NAMED_ENUM(MenuTutorialPart, int, None = 0, ShowPlayButton = 1, ShowShopButton = 2)

}
