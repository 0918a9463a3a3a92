/*
 * Turns changes of the game state into windows. The handler at the end maps the state to a
 * ScreenType, and ShowNextScreen hides the active screen, picks the window for the new type and
 * shows it. The callbacks run before these methods return, so a switch is one chain of direct
 * calls. The popups that OnEnable opens for chests, cards and prices are separate and never become
 * the active screen.
 */
#include "gameflow/GUIScreenManager.h"

#include "battle/Level.h"
#include "foundation/audio/AudioController.h"
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/windows/Popup.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/GameManager.h"
#include "gameflow/LevelManager.h"
#include "online/SocialManager.h"
#include "progress/CardsManager.h"
#include "progress/RouletteManager.h"
#include "services/analytics/AnalyticsKeys.h"

namespace GameFlow {

COMPONENT(GUIScreenManager)

namespace {

// The cast isn't checked at run time, so the name must be that of a window derived from Popup.
Popup& GetWindow(const std::string& name) {
    return static_cast<Popup&>(UiManager::Instance().Get(name));
}

ScreenType GetScreenType(GameState state) {
    switch (state) {
        case GameState::Menu:
            return ScreenType::MainMenu;
        case GameState::Game:
            return ScreenType::Game;
        case GameState::Versus:
            return ScreenType::Versus;
        case GameState::Result:
            return ScreenType::Result;
        case GameState::Room:
            return ScreenType::Room;
        case GameState::Shop:
            return ScreenType::Shop;
        case GameState::Gift:
            return ScreenType::Gift;
        default:
            // InstantiateScreen returns null for None, so in such a state the old screen is hidden
            // and no new one appears.
            return ScreenType::None;
    }
}

}

void GUIScreenManager::OnEnable() {
    Listen(
        GameManager::OnGameLoaded, [] { GameManager::Instance().ChangeLoaderProgress(0.02f); });
    Listen(SocialManager::OnAuthentication,
           [](bool) { GameManager::Instance().ChangeLoaderProgress(0.05f); });
    Listen(GameManager::OnGameStateChanged, &GUIScreenManager::GameManager_OnGameStateChanged);
    Listen(
        RouletteManager::OnChestDrawn,
        [] {
            GetWindow("BackgroundWidget").Show();
            GetWindow("RoulettePopup").Show("open_shop");
        });
    Listen(
        CardsManager::OnCardsReceived,
        [this] {
            GetWindow("BackgroundWidget").Show();
            After(
                0.15, [] { UiManager::Instance().Get("GetWeaponPopup").Show(); });
        });
    // Any price other than ByCoins leads to the shop for hard currency.
    Listen(CardsManager::OnTooExpensive, [](CardState price) {
        GetWindow(price == CardState::ByCoins ? "SoftCurrencyShopPopup" : "HardCurrencyShopPopup")
            .Show("popup");
    });
}

void GUIScreenManager::HideActiveScreen(const Callback& callback, bool) {
    if (_activeScreen)
        _activeScreen->Hide(AnalyticsKeys::PopupResultHideClickClose);
    // Has to come before the callback, which may be the one from ShowNextScreen. That one sets the
    // new active screen, and clearing it afterwards would lose it.
    _activeScreen = nullptr;
    if (callback)
        callback();
}

void GUIScreenManager::ShowNextScreen(ScreenType type, const Callback& callback, bool isImmediate) {
    // The lambda captures by reference, which works only because HideActiveScreen calls it before
    // returning. If hiding ever waits for an animation, the lambda needs copies.
    HideActiveScreen([&] { ShowActiveScreen(type, callback, isImmediate); }, isImmediate);
}

void GUIScreenManager::ShowActiveScreen(ScreenType type, const Callback& callback, bool) {
    // Stored before Show, so that if the window changes the state while it opens, the nested
    // switch finds this window and hides it.
    _activeScreen = InstantiateScreen(type);
    if (_activeScreen)
        _activeScreen->Show(AnalyticsKeys::PopupShowReasonChangeGameState);
    // Runs after Show, so it already sees a state that was changed during the opening.
    if (callback)
        callback();
}

// Does more than pick a window: it also switches the menu music and the currencies popup, so call
// it only when the screen really changes.
Popup* GUIScreenManager::InstantiateScreen(ScreenType type) {
    switch (type) {
        case ScreenType::Versus:
        case ScreenType::Room:
        // The menu and the room share one window, so a switch between them hides and shows the
        // same window.
        case ScreenType::MainMenu: {
            AudioController::Instance().PlayMainMenuAudio();
            Popup& menu = GetWindow("MainMenuWindow");
            GetWindow("CurrenciesPopup").Show();
            return &menu;
        }
        case ScreenType::Game:
            AudioController::Instance().StopMainMenuAudio();
            // This popup is opened beside the menu and is never the active screen, so
            // HideActiveScreen doesn't close it.
            GetWindow("CurrenciesPopup").Hide();
            GetWindow("MainMenuWindow").Hide(AnalyticsKeys::PopupShowReasonChangeGameState);
            return &GetWindow("GameWindow");
        case ScreenType::Result:
            return &GetWindow("ResultPopup");
        case ScreenType::Shop:
            return &GetWindow("ShopWindow");
        case ScreenType::Gift:
            return &GetWindow("DailyRewardWindow");
        default:
            return nullptr;
    }
}

// If the new window changes the state again while it opens, only the last state counts.
void GUIScreenManager::GameManager_OnGameStateChanged(GameState, GameState current) {
    LevelManager& levels = LevelManager::Instance();
    // The member keeps the latest type, while the local variable keeps the type of this call, so
    // the callback below can compare them.
    const ScreenType type = _nextScreenType = GetScreenType(current);
    switch (type) {
        case ScreenType::Game:
            // The match exists already, unless the player returns to an online match that is still running.
            if (!levels.GetLevel()) {
                levels.HideBackground();
                levels.CreateLevel();
                ShowNextScreen(ScreenType::Game);
            }
            // Asked again, because the level may have been created just above.
            if (levels.GetLevel())
                levels.GetLevel()->ShowBanner();
            return;
        case ScreenType::Versus:
            levels.HideBackground();
            levels.CreateLevel();
            // Versus already opens the game window. When the state Game follows and the level
            // exists, the case above only shows the banner.
            ShowNextScreen(ScreenType::Game);
            if (levels.currentLevelType != LevelType::LevelTutorial)
                UiManager::Instance().Get("VersusScreen").Show();
            else if (levels.GetLevel())  // The tutorial has no versus screen, only the advertising banner.
                levels.GetLevel()->ShowBanner();
            return;
        default:
            // Suppose the Result window changes the state to Shop while it opens. The nested call
            // sets _nextScreenType to Shop, so when the callback for Result runs, the types differ
            // and it leaves the background alone.
            ShowNextScreen(type, [&] {
                if (_nextScreenType == type && (type == ScreenType::MainMenu || type == ScreenType::Result))
                    levels.ShowBackground();
            });
    }
}

}
