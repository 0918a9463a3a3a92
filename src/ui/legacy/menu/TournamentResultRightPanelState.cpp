/*
 * Connects the chest panel to the menu: Show reaches the chest after the base class, and its
 * OnEndFlyChest event sends the parent MainMenu to its default state.
 */
#include "ui/legacy/menu/TournamentResultRightPanelState.h"

#include "ui/legacy/menu/MainMenu.h"
#include "ui/result/TournamentResultPanel.h"

namespace GameFlow {

COMPONENT(TournamentResultRightPanelState)

void TournamentResultRightPanelState::OnCreate() {
    RightPanelState::OnCreate();
    chest->OnEndFlyChest.Add(this, [this] { GetOwner().GetInParents<MainMenu>().SetDefaultMenuState(); });
}

void TournamentResultRightPanelState::Show() {
    RightPanelState::Show();
    chest->Show();
}

}
