#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

DECLARE_ENUM(TankType)

/// The level and the cards that the player has for a tank.
struct TankUpgradeInfo {
    TankType tankType{};
    int level = 0;
    int cards = 0;
};

}
