#pragma once

#include "engine/core/Enum.h"

#include <string>

namespace GameFlow {

DECLARE_ENUM(TankType)

/// The names of a tank's pictures and of its animation.
struct TankReferences {
    TankType type{};
    std::string sprite;
    std::string inactiveSprite;  ///< The picture while the player doesn't have the tank, shown in grey.
    std::string animationDataAsset;
};

}
