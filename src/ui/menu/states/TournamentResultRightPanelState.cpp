#include "ui/menu/states/TournamentResultRightPanelState.h"

#include "foundation/windows/UiManager.h"
#include "ui/menu/states/MainMenu.h"
#include "ui/result/TournamentResultPanel.h"

namespace GameFlow {

COMPONENT(TournamentResultRightPanelState)

void TournamentResultRightPanelState::OnCreate() {
    RightPanelState::OnCreate();
    chest->OnEndFlyChest.Add(this, [] { UiManager::Instance().Get<MainMenu>().SetDefaultMenuState(); });
}

void TournamentResultRightPanelState::Show() {
    RightPanelState::Show();
    chest->Show();
}

}
