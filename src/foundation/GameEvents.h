#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(GameState)

/// Events of the whole game, raised by GameManager. Objects can listen before GameManager exists.
class GameEvents {
public:
    inline static Event<> OnGameLoaded;                            ///< Just before the first main menu opens.
    inline static Event<GameState, GameState> OnGameStateChanged;  ///< Passes the old and the new state.
    inline static Event<bool> OnGamePause;  ///< Passes whether the game is in the background now.
    inline static Event<bool> OnGameFocus;  ///< Passes whether the window has the focus now.
    inline static Event<> OnGameMemoryWarning;
    inline static Event<> OnGameUnload;    ///< The game is closing.
    inline static Event<> OnGameReturned;  ///< From the background. Not raised before the first main menu.
    inline static Event<> OnInstantiatePostLoaded;  ///< All managers have been initialized.
    inline static Event<> SendTechDataRequested;    ///< Asks AnalyticsManager to report the hardware.
};

}
