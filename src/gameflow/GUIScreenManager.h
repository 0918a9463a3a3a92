#pragma once

#include "foundation/GameFlow.h"
#include "foundation/SingletonComponent.h"
#include "gameflow/ScreenType.h"

namespace GameFlow {

DECLARE_ENUM(GameState)
class Popup;

/// Opens the window that belongs to what the game is doing, and sets the scene behind it: the garage or a
/// match. Opens those for prizes, too.
class GUIScreenManager : public SingletonComponent<GUIScreenManager> {
    FIELDS(GUIScreenManager, SingletonComponent<GUIScreenManager>)

public:
    /// Closes the present window and opens another one, or none.
    void ShowNextScreen(ScreenType type);
    void HideActiveScreen();
    void ShowActiveScreen(ScreenType type);

    void OnEnable() override;
    void OnDisable() override;

private:
    void GameManager_OnGameStateChanged(GameState previous, GameState current);
    Popup* InstantiateScreen(ScreenType type);

    Ref<Popup> _activeScreen;
    ScreenType _nextScreenType = ScreenType::None;  // Of the last change, also while its window opens.
};

}
