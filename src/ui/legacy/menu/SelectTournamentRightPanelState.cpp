/*
 * Connects the tournament buttons with the tank selection and works out which tournaments are
 * open. A click stores the tournament in LevelManager and fills its panel before the menu moves on
 * to choosing tanks. Show recalculates the waiting times each time the panel appears.
 */
#include "ui/legacy/menu/SelectTournamentRightPanelState.h"

#include "foundation/windows/buttons/SimpleButton.h"
#include "gameflow/LevelManager.h"
#include "progress/ProgressManager.h"
#include "progress/ProposalManager.h"
#include "ui/legacy/menu/MainMenu.h"
#include "ui/legacy/menu/TournamentPanelCanvas.h"
#include "ui/legacy/menu/TournamentSelectionPanel.h"

namespace GameFlow {

COMPONENT(SelectTournamentRightPanelState)

void SelectTournamentRightPanelState::OnEnable() {
    for (int i = 0; i < int(_tournamentSelections.size()); ++i)
        Listen(
            _tournamentSelections[i]->GetSelectTournamentButton().onClick,
            [this, i] {
                SetTournamentType(i);
                mainMenu->SetTournamentTankSelectionState();
            });
}

void SelectTournamentRightPanelState::SetTournamentType(int tournament) {
    LevelManager& levels = LevelManager::Instance();
    levels.CurrentChoosedTournament = levels.tournamentInfo.at(tournament);
    _tournamentPanel->SetupTournamentInfo(levels.CurrentChoosedTournament);
}

// Shows the tournaments. Only the first one that wasn't won within the last day can be open.
void SelectTournamentRightPanelState::Show() {
    RightPanelState::Show();
    bool isPreviousDone = true;
    for (int i = 0; i < int(_tournamentSelections.size()); ++i) {
        // The date is looked up by a number from 1, while tournamentInfo is indexed from 0.
        const double pause = ProposalManager::GetTimeNeed(
            TOURNAMENT_COOLDOWN_IN_SECONDS, ProgressManager::Instance().GetLastDateTournament(i + 1));
        _tournamentSelections[i]->SetTargetTime(ProposalManager::DateTimeNowWithOffSet().AddSeconds(pause));
        _tournamentSelections[i]->SetPreviousDone(isPreviousDone);
        // Passed on after the current entry has used it. With pauses of 500, 0 and 300 seconds,
        // the entries get true, true and false.
        isPreviousDone = isPreviousDone && pause > 0;
    }
}

}
