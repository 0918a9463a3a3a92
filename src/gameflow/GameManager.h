#pragma once

#include "foundation/GameFlow.h"
#include "foundation/SingletonComponent.h"
#include "gameflow/GameState.h"
#include "gameflow/IInitializableAsync.h"

namespace GameFlow {

class CameraController;
class WidgetBase;

/// Leads the game from its start to the main menu, knows what it is doing as a whole, and tells everybody
/// when that changes or the phone wants something.
class GameManager : public SingletonComponent<GameManager>, public IInitializableAsync {
    FIELDS(GameManager, SingletonComponent<GameManager>, preLoadedManagers, postLoadedManagers)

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

    /// Pixels of a drawing for one unit of the older interface.
    static constexpr int RetinaMultiplier = 1;

    std::vector<Template<SceneObject>> preLoadedManagers;   ///< Made together with this one,
    std::vector<Template<SceneObject>> postLoadedManagers;  ///< and at the end of the start.

    void OnCreate() override;
    void OnDestroy() override;

    /// Starts everything up to the main menu.
    Task<> Initialize() override;
    bool IsInitialized() const override { return _isInitialized; }

    GameState GetCurrentGameState() const { return _currentGameState; }

    /// Whoever hears of the new state may set another one at once.
    void SetCurrentGameState(GameState state);

    bool IsGamePaused() const { return _isGamePaused; }
    void SetIsGamePaused(bool isPaused);

private:
    Task<> StartApplication();

    std::vector<Ref<SceneObject>> _loadedManagers;
    GameState _currentGameState = GameState::None;
    bool _isInitialized = false;
    bool _isGamePaused = false;
};

}
