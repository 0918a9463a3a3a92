#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(GameState)

/// Events of the whole game. GameManager raises them. They are static, so that objects can listen before
/// GameManager exists.
class GameEvents {
public:
    inline static Event<> OnGameLoaded;  ///< Raised just before the first main menu opens.
    inline static Event<GameState, GameState> OnGameStateChanged;  ///< Raised with the old and the new state.
    /// Raised with true when the game goes to the background, and with false when it returns.
    inline static Event<bool> OnGamePause;
    inline static Event<bool> OnGameFocus;  ///< True when the window gets the focus, false when it loses it.
    inline static Event<> OnGameMemoryWarning;
    inline static Event<> OnGameUnload;             ///< Raised when the game is closing.
    inline static Event<> OnGameReturned;           ///< Raised when the game returns from the background.
    inline static Event<> OnInstantiatePostLoaded;  ///< Raised when all managers exist.
    inline static Event<> SendTechDataRequested;
};

}
