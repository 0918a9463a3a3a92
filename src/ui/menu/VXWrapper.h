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
    /// Raised when one of the tanks for a match of two players has changed.
    inline static Event<> LevelTankSelectionStateChanged;
    inline static Event<> StoryModeTankChanged;

    /// Returns the tank that the player has selected most recently in any list of tanks. Returns Abrams if
    /// its id is unknown.
    static const GUITank& GetSelectedTank();
    static void SetSelectedTank(TankType type);

    // The selected tanks as ids. Setting an id raises no event.
    static int GetSelectedTankId();
    static void SetSelectedTankId(int id) { Selection::Instance().tankId = id; }
    /// Returns the player's tank in the story. Reads the saved one only once. Not used in the game.
    static int GetStoryModeTankId();
    static void SetStoryModeTankId(int id) { Selection::Instance().storyModeTankId = id; }

    /// Sets the tank that the player uses in the story. Only the hangar calls this.
    static void SetStoryModeTank(TankType type);

    /// Selects the tank that the player uses in the story. Called after a match or window for which the
    /// player has selected other tanks.
    static void SelectStoryModeTank();

    static void SetPlayerTankLeft(TankType type);
    static void SetPlayerTankRight(TankType type);
    static void ClearSelections();

    /// Starts a match. From now on, touches in the menu have no effect.
    static void StartGame(LevelType level);

private:
    /// The ids of the selected tanks, or -1 before they are needed for the first time.
    struct Selection : PlainManager<Selection> {
        int tankId = -1;
        int storyModeTankId = -1;
    };
};

}
