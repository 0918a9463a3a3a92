#pragma once

#include "foundation/kinds/TankType.h"

#include <functional>

namespace GameFlow {

/// Buys a tank that costs coins. Whoever has too few is told where coins come from.
void BuyTankForCoins(TankType type, const std::function<void()>& onBought);

}
