#pragma once

#include "engine/core/Enum.h"

#include <string>

namespace GameFlow {

DECLARE_ENUM(TankType)

/// Names of a tank's drawings.
struct TankReferences {
    TankType type{};
    std::string sprite;
    std::string inactiveSprite;      ///< The picture while the player doesn't have the tank, shown in grey.
    std::string animationDataAsset;  ///< Name of the tank's animated figure.
};

}
