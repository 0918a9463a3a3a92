/*
 * Starts the chest whenever the panel is shown. When the chest raises OnEndFlyChest, the enclosing
 * MainMenu goes back to its default state.
 */
#include "ui/menu/states/TournamentResultRightPanelState.h"

#include "ui/menu/states/MainMenu.h"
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
