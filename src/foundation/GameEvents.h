#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(GameState)

/// What happens to the game as a whole. GameManager tells it; whoever is made before it listens here.
class GameEvents {
public:
    inline static Event<> OnGameLoaded;                            ///< Just before the first main menu.
    inline static Event<GameState, GameState> OnGameStateChanged;  ///< Old, new.
    inline static Event<bool> OnGamePause;                         ///< True when the player leaves the game.
    inline static Event<bool> OnGameFocus;
    inline static Event<> OnGameMemoryWarning;
    inline static Event<> OnGameUnload;             ///< The game ends.
    inline static Event<> OnGameReturned;           ///< The player is back after a pause.
    inline static Event<> OnInstantiatePostLoaded;  ///< All managers are there.
    inline static Event<> SendTechDataRequested;
};

}
