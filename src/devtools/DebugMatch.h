#pragma once

#include "engine/core/Enum.h"
#include "foundation/kinds/TankType.h"

namespace GameFlow {

DECLARE_ENUM(LevelType)
class Level;
class LevelSetup;

/// Starts matches without the menus, for tests and tools.
class DebugMatch {
public:
    /// If `right` is None, the right tank is the opponent from the current level of the story.
    static Level& Start(LevelType type, TankType left = TankType::Abrams, TankType right = TankType::None);
    static void End();

    /// Makes this level the next one of the story, and returns it. Numbers after the last level stand for
    /// those that come at random after the end of the story, in the order of StoryManager.yaml.
    static const LevelSetup& ChooseLevel(int number);
    static int CountLevels();  ///< The highest number for ChooseLevel.
};

}
