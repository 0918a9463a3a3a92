#pragma once

#include "foundation/GameFlow.h"
#include "foundation/PlainManager.h"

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

    /// The tank that the player has chosen last, wherever there is a row of them; Abrams if its number is
    /// unknown.
    static const GUITank& GetSelectedTank();
    static void SetSelectedTank(TankType type);

    // The two tanks as numbers. Nobody hears of it when they are set so.
    static int GetSelectedTankId();
    static void SetSelectedTankId(int id) { Selection::Instance().tankId = id; }
    static int GetStoryModeTankId();  ///< The saved ones are read only once.
    static void SetStoryModeTankId(int id) { Selection::Instance().storyModeTankId = id; }

    /// The one that the player calls his own: it is chosen in the hangar alone, and drives through the story.
    static void SetStoryModeTank(TankType type);

    /// Chooses it again after a match or a window for which the player has picked others.
    static void SelectStoryModeTank();

    static void SetPlayerTankLeft(TankType type);
    static void SetPlayerTankRight(TankType type);
    static void ClearSelections();

    /// Starts a match. Nothing in the menu takes touches from now on.
    static void StartGame(LevelType level);

private:
    /// The two tanks as numbers, which are negative until they are read.
    struct Selection : PlainManager<Selection> {
        int tankId = -1;
        int storyModeTankId = -1;
    };
};

}
