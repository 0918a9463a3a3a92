#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(LevelType)
DECLARE_ENUM(TankType)
class GUITank;

/// What the menus have to say about the next match: who drives which tank, and go.
class VXWrapper {
public:
    inline static Event<const GUITank*> SelectedTankChanged;
    inline static Event<> LevelTankSelectionStateChanged;  ///< The tanks of a match for two.
    inline static Event<> StoryModeTankChanged;

    /// The tank that the player has chosen in the garage, for the story and for whatever else comes.
    static const GUITank& GetSelectedTank();
    static void SetSelectedTank(TankType type);
    static void SetStoryModeTank(TankType type);

    static void SetPlayerTankLeft(TankType type);
    static void SetPlayerTankRight(TankType type);
    static void ClearSelections();

    /// Starts a match. Nothing in the menu takes touches from now on.
    static void StartGame(LevelType level);
};

}
