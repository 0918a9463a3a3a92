#pragma once

#include "engine/core/Enum.h"

#include <string>

namespace GameFlow {

DECLARE_ENUM(TankType)

/// How a tank is drawn: its picture, the one of a tank that isn't the player's yet, and the skeleton that moves.
struct TankReferences {
    TankType type{};
    std::string sprite;
    std::string inactiveSprite;  ///< Shown in grey.
    std::string animationDataAsset;
};

}
