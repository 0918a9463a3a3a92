#pragma once

#include "engine/core/Enum.h"

#include <string>

namespace GameFlow {

DECLARE_ENUM(TankType)

/// How a tank is drawn: its picture, and the skeleton that moves.
struct TankReferences {
    TankType type{};
    std::string sprite;
    std::string animationDataAsset;
};

}
