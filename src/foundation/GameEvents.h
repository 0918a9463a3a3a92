#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(GameState)

/// Events of the whole game. GameManager raises them. They are static, so that objects can listen before
/// GameManager exists.
class GameEvents {
public:
    inline static Event<> OnGameLoaded;  ///< Comes just before the first main menu opens.
    inline static Event<GameState, GameState> OnGameStateChanged;  ///< With the old and the new state.
    /// True when the game goes to the background, false when it returns.
    inline static Event<bool> OnGamePause;
    inline static Event<bool> OnGameFocus;  ///< True when the window gets the focus, false when it loses it.
    inline static Event<> OnGameMemoryWarning;
    inline static Event<> OnGameUnload;             ///< The game is closing.
    inline static Event<> OnGameReturned;           ///< The game has returned from the background.
    inline static Event<> OnInstantiatePostLoaded;  ///< All managers have been created.
    inline static Event<> SendTechDataRequested;
};

}
