#pragma once

#include "foundation/kinds/TankType.h"

namespace GameFlow {

/// How far the player has come with a tank.
struct TankUpgradeInfo {
    TankType tankType = TankType::None;
    int level = 0;
    int cards = 0;
};

}
