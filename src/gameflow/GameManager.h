#pragma once

#include "foundation/GameFlow.h"
#include "foundation/SingletonComponent.h"
#include "gameflow/GameState.h"

namespace GameFlow {

/// Leads the game from its start to the main menu, knows what it is doing as a whole, and tells everybody
/// when that changes or the phone wants something.
class GameManager : public SingletonComponent<GameManager> {
    FIELDS(GameManager, SingletonComponent<GameManager>)

public:
    inline static Event<> OnGameLoaded;                            ///< Just before the first main menu.
    inline static Event<GameState, GameState> OnGameStateChanged;  ///< Old, new.
    inline static Event<bool> OnGamePause;                         ///< True when the player leaves the game.
    inline static Event<bool> OnGameFocus;
    inline static Event<> OnGameMemoryWarning;
    inline static Event<> OnGameUnload;    ///< The game ends.
    inline static Event<> OnGameReturned;  ///< The player is back after a pause.
    inline static Event<> OnInstantiatePostLoaded;
    inline static Event<> SendTechDataRequested;

    void OnCreate() override;
    void OnDestroy() override;

    /// Makes all managers and opens the main menu. What goes wrong on the way is logged and left out.
    Task<> StartApplication();

    GameState GetCurrentGameState() const { return _currentGameState; }

    /// Whoever hears of the new state may set another one at once.
    void SetCurrentGameState(GameState state);

    bool IsGamePaused() const { return _isGamePaused; }
    void SetIsGamePaused(bool isPaused);

private:
    void CreateManagers();
    void Device_OnPause(bool isPaused);
    void ReportInterruptedBattle();

    GameState _currentGameState = GameState::None;
    bool _isGamePaused = false;
    bool _isStarted = false;
};

}
