#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

DECLARE_ENUM(TankType)

/// How far the player has come with a tank.
struct TankUpgradeInfo {
    TankType tankType{};
    int level = 0;
    int cards = 0;
};

}
