#include "ui/legacy/screens/GUIScreen.h"

#include "engine/ui/Keyboard.h"
#include "foundation/extensions/StringExtension.h"
#include "gameflow/GameManager.h"
#include "gameflow/GUIScreenManager.h"
#include "services/analytics/AnalyticsManager.h"

namespace GameFlow {

COMPONENT(GUIScreen)

void GUIScreen::Open() {
    OpenAnimationStart();
    Show([this](GUIControl&) { OpenAnimationEnd(); });
}

void GUIScreen::Close() {
    CloseAnimationStart();
    Hide([this](GUIControl&) {
        CloseAnimationEnd();
        GetOwner().SetActive(false);
    });
}

void GUIScreen::Leave(GameState state) {
    Close();
    GUIScreenManager::Instance();  // Opens what comes next.
    GameManager::Instance().SetCurrentGameState(state);
}

void GUIScreen::OnFrame() {
    if (_isOpen && Keyboard::Get().IsNew("AC Back"))
        AndroidBackButtonPressed();
}

void GUIScreen::OpenAnimationEnd() {
    _isOpen = true;
    if (SendsEventOnOpen())
        SendWindowOpenEvent("");
}

// Others report the main menu and the battle.
void GUIScreen::SendWindowOpenEvent(const std::string& windowName) {
    const std::string name =
        windowName.empty() ? StringExtension::PascalToSnakeCase(NameOf(type)) : windowName;
    if (name != "main_menu" && name != "game")
        AnalyticsManager::Instance().SendEvent("open_window", {{"window_id", name}}, FirebaseAndAppmetrica);
}

}
