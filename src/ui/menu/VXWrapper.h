#pragma once

#include "foundation/GameFlow.h"
#include "foundation/PlainManager.h"

namespace GameFlow {

DECLARE_ENUM(LevelType)
DECLARE_ENUM(TankType)
class GUITank;

/// The tanks that the players have selected in the menu. Also starts matches with them.
class VXWrapper {
public:
    inline static Event<const GUITank*> SelectedTankChanged;
    /// Raised when one of the two tanks for a tournament or a match of two players has changed.
    inline static Event<> LevelTankSelectionStateChanged;
    inline static Event<> StoryModeTankChanged;

    /// The tank that the player selected last in any list of tanks, or Abrams if its id is unknown.
    static const GUITank& GetSelectedTank();
    static void SetSelectedTank(TankType type);

    // The selected tanks as ids. Setting an id raises no event.
    static int GetSelectedTankId();
    static void SetSelectedTankId(int id) { Selection::Instance().tankId = id; }
    /// The player's tank in the story. Reads the saved one only once. The game doesn't call this.
    static int GetStoryModeTankId();
    static void SetStoryModeTankId(int id) { Selection::Instance().storyModeTankId = id; }

    static void SetStoryModeTank(TankType type);  ///< Saves the player's tank in the story.

    /// Selects the tank of the story again, after a match or window with other tanks.
    static void SelectStoryModeTank();

    static void SetPlayerTankLeft(TankType type);
    static void SetPlayerTankRight(TankType type);
    static void ClearSelections();

    static void StartGame(LevelType level);  ///< Starts a match. The menu ignores touches from then on.

private:
    /// The ids of the selected tanks, or -1 before they are needed for the first time.
    struct Selection : PlainManager<Selection> {
        int tankId = -1;
        int storyModeTankId = -1;
    };
};

}
