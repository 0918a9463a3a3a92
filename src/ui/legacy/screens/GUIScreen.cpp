#include "ui/legacy/screens/GUIScreen.h"

#include "foundation/extensions/StringExtension.h"
#include "foundation/kinds/GameState.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "gameflow/GameManager.h"
#include "gameflow/GUIScreenManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "services/analytics/AnalyticsManager.h"

namespace GameFlow {

COMPONENT(GUIScreen)

// Open and Close may be called while the screen is still moving. Then only the last call counts.
void GUIScreen::Open() {
    OpenAnimationStart();
    Show([this](GUIControl&) {
        if (IsShown())
            OpenAnimationEnd();
    });
}

void GUIScreen::Close() {
    CloseAnimationStart();
    Hide([this](GUIControl&) {
        if (!IsHidden())
            return;
        CloseAnimationEnd();
        GetOwner().SetActive(false);
    });
}

void GUIScreen::Leave(GameState state) {
    Close();
    GUIScreenManager::Instance();  // Creates the manager of the screens, which opens the next one.
    GameManager::Instance().SetCurrentGameState(state);
}

void GUIScreen::Play(LevelType type) {
    LevelManager::Instance().currentLevelType = type;
    ContentManager::Instance().MainMenuScreen_OnPlayButtonClick(type);
    Leave(GameState::Versus);
}

void GUIScreen::OnBack() {
    if (_isOpen)
        AndroidBackButtonPressed();
}

void GUIScreen::OpenAnimationEnd() {
    _isOpen = true;
    if (SendsEventOnOpen())
        SendWindowOpenEvent("");
}

// Other code reports the main menu and the battle.
void GUIScreen::SendWindowOpenEvent(const std::string& windowName) {
    const std::string name =
        windowName.empty() ? StringExtension::PascalToSnakeCase(NameOf(type)) : windowName;
    if (name != "main_menu" && name != "game")
        AnalyticsManager::Instance().SendEvent("open_window", {{"window_id", name}}, FirebaseAndAppmetrica);
}

}
