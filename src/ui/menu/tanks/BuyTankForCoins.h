#pragma once

#include "engine/core/Enum.h"

#include <functional>

namespace GameFlow {

DECLARE_ENUM(TankType)

/// Buys a tank that costs coins. Whoever has too few is told where coins come from.
void BuyTankForCoins(TankType type, const std::function<void()>& onBought);

}
