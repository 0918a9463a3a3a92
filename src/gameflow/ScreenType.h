#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// The screens of the game. Some belong to the older interface.
NAMED_ENUM(ScreenType, int, None = 0, Menu = 1, Versus = 2, Game = 3, Result = 4, Settings = 5, Pause = 6,
           Room = 7, Universal = 8, MainMenu = 9, Arsenal = 10, Garage = 11, Shop = 12, Gift = 13,
           SelectTank = 14, ChestShop = 15)

}
