#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(GameState)

/// Events of the whole game. GameManager raises them. They are static, so that objects can listen before
/// GameManager exists.
class GameEvents {
public:
    inline static Event<> OnGameLoaded;  ///< Raised just before the first main menu opens.
    /// Raised when the game changes between menu, match and so on: with the old and the new state.
    inline static Event<GameState, GameState> OnGameStateChanged;
    /// Raised with true when the game goes to the background, and with false when it returns.
    inline static Event<bool> OnGamePause;
    /// Raised with true when the window gets the focus, and with false when it loses the focus.
    inline static Event<bool> OnGameFocus;
    inline static Event<> OnGameMemoryWarning;
    inline static Event<> OnGameUnload;             ///< Raised when the game is closing.
    inline static Event<> OnGameReturned;           ///< Raised when the game returns from the background.
    inline static Event<> OnInstantiatePostLoaded;  ///< Raised when all managers have been created.
    inline static Event<> SendTechDataRequested;
};

}
