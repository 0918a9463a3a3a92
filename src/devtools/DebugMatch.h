#pragma once

#include "engine/core/Enum.h"
#include "foundation/kinds/TankType.h"

namespace GameFlow {

DECLARE_ENUM(LevelType)
class Level;

/// Starts matches without the menus, for tests and tools.
class DebugMatch {
public:
    /// If `right` is None, the right tank is the opponent from the current level of the story.
    static Level& Start(LevelType type, TankType left = TankType::Abrams, TankType right = TankType::None);
    static void End();
};

}
