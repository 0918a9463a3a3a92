#pragma once

#include "foundation/kinds/TankType.h"

#include <string>

namespace GameFlow {

/// How a tank is drawn: its picture, and the skeleton that moves.
struct TankReferences {
    TankType type = TankType::None;
    std::string sprite;
    std::string animationDataAsset;
};

}
