#pragma once

#include "engine/core/Enum.h"

#include <functional>

namespace GameFlow {

DECLARE_ENUM(TankType)

/// Buys a tank for coins, and then calls back. If the player has too few, opens SoftCurrencyShopPopup.
void BuyTankForCoins(TankType type, const std::function<void()>& onBought);

}
