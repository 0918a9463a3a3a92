#pragma once

#include "engine/core/Enum.h"

#include <functional>

namespace GameFlow {

DECLARE_ENUM(TankType)

/// Buys a tank that costs coins, and then calls back. If the player has too few coins, opens the popup that
/// tells how to get more.
void BuyTankForCoins(TankType type, const std::function<void()>& onBought);

}
