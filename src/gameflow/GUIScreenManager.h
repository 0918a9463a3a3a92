#pragma once

#include "foundation/GameFlow.h"
#include "foundation/SingletonComponent.h"
#include "gameflow/ScreenType.h"

#include <functional>

namespace GameFlow {

DECLARE_ENUM(GameState)
class Popup;

/// Opens the window for each state of the game, and creates the garage or the match behind it. Also opens the
/// windows for the contents of chests and bought cards.
class GUIScreenManager : public SingletonComponent<GUIScreenManager> {
    FIELDS(GUIScreenManager, SingletonComponent<GUIScreenManager>)

public:
    using Callback = std::function<void()>;

    // ShowNextScreen closes the current window and opens another one, or none. These three functions call
    // back before they return. isImmediate has no effect, because these windows open without an animation.
    void ShowNextScreen(ScreenType type, const Callback& callback = {}, bool isImmediate = false);
    void HideActiveScreen(const Callback& callback = {}, bool isImmediate = false);
    void ShowActiveScreen(ScreenType type, const Callback& callback = {}, bool isImmediate = false);

    void OnEnable() override;

private:
    void GameManager_OnGameStateChanged(GameState previous, GameState current);
    Popup* InstantiateScreen(ScreenType type);

    Ref<Popup> _activeScreen;
    ScreenType _nextScreenType = ScreenType::None;  // For the latest state. Set before the window opens.
};

}
