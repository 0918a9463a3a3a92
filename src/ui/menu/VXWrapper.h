#pragma once

#include "battle/LevelType.h"
#include "battle/tanks/TankType.h"
#include "foundation/GameFlow.h"
#include "foundation/SingletonComponent.h"

namespace GameFlow {

class GUITank;

/// What the menus have to say about the next match: who drives which tank, and go.
class VXWrapper : public SingletonComponent<VXWrapper> {
    FIELDS(VXWrapper, SingletonComponent<VXWrapper>)

public:
    inline static Event<const GUITank*> SelectedTankChanged;
    inline static Event<> LevelTankSelectionStateChanged;  ///< The tanks of a match for two.

    /// The tank that the player has chosen in the garage, for the story and for whatever else comes.
    const GUITank& GetSelectedTank() const;
    void SetSelectedTank(TankType type);

    void SetPlayerTankLeft(TankType type);
    void SetPlayerTankRight(TankType type);

    /// Starts a match. Nothing in the menu takes touches from now on.
    void StartGame(LevelType level);

private:
    void CompleteMatch() const;
    void StartMultiplayer();
};

}
