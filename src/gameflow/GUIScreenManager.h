#pragma once

#include "foundation/GameFlow.h"
#include "foundation/SingletonComponent.h"
#include "gameflow/ScreenType.h"

#include <functional>

namespace GameFlow {

DECLARE_ENUM(GameState)
class Popup;

/// Opens the window that belongs to what the game is doing, and sets the scene behind it: the garage or a
/// match. Opens those for prizes, too.
class GUIScreenManager : public SingletonComponent<GUIScreenManager> {
    FIELDS(GUIScreenManager, SingletonComponent<GUIScreenManager>)

public:
    using Callback = std::function<void()>;

    // ShowNextScreen closes the present window and opens another one, or none. All three call back at the
    // end. No window is animated here, so the last argument changes nothing.
    void ShowNextScreen(ScreenType type, const Callback& callback = {}, bool isImmediate = false);
    void HideActiveScreen(const Callback& callback = {}, bool isImmediate = false);
    void ShowActiveScreen(ScreenType type, const Callback& callback = {}, bool isImmediate = false);

    void OnEnable() override;
    void OnDisable() override;

private:
    void GameManager_OnGameStateChanged(GameState previous, GameState current);
    Popup* InstantiateScreen(ScreenType type);

    Ref<Popup> _activeScreen;
    ScreenType _nextScreenType = ScreenType::None;  // Of the last change, also while its window opens.
};

}
