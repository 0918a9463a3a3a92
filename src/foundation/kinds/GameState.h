#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// The state of the whole game, such as the menu or a match.
NAMED_ENUM(GameState, int, None = 0, Menu = 1, Game = 2, Versus = 3, Result = 4, Room = 5, Shop = 6, Gift = 7,
           ChestShop = 8)

}
