/*
 * Fills the tournament panel in two stages. SetupTournamentInfo shows the title, icon and
 * opponents and puts the player's places back to their empty look. UpdateSelectedTanks then
 * follows each change of the selection and replaces empty places with the icons of the chosen
 * tanks.
 */
#include "ui/legacy/menu/TournamentPanelCanvas.h"

#include "battle/TournamentInfo.h"
#include "foundation/kinds/TankType.h"
#include "gameflow/LevelManager.h"
#include "progress/TournamentCell.h"
#include "ui/legacy/menu/PlayerTankPanel.h"
#include "ui/menu/cups/EnemyTankPanel.h"
#include "ui/menu/tanks/ScrollViewTanksController.h"
#include "ui/menu/VXWrapper.h"

namespace GameFlow {

COMPONENT(TournamentPanelCanvas)

void TournamentPanelCanvas::OnEnable() {
    Listen(VXWrapper::LevelTankSelectionStateChanged, &TournamentPanelCanvas::UpdateSelectedTanks);
}

void TournamentPanelCanvas::SetupTournamentInfo(const TournamentInfo& info) {
    _title->SetText(TournamentCell::GetTournamentName(info.number));
    // The same look that UpdateSelectedTanks gives when no tank is chosen: true for the first
    // place, false for the others.
    for (std::size_t i = 0; i < _playerTanks.size(); ++i)
        _playerTanks[i]->ChangeDefaultIconState(i == 0);
    for (std::size_t i = 0; i < _tournamentIcons.size(); ++i)
        _tournamentIcons[i]->SetActive(info.number == int(i) + 1);
    SetEnemyPanel(info);
}

void TournamentPanelCanvas::SetEnemyPanel(const TournamentInfo& info) {
    EnemyTankPanel::ShowOpponents(_enemyTank, info);
}

void TournamentPanelCanvas::UpdateSelectedTanks() {
    const LevelManager& match = LevelManager::Instance();
    const TankType left = match.currentSessionTankTypeLeftPlayer;
    const TankType right = match.currentSessionTankTypeRightPlayer;
    if (left != TankType::None)
        _playerTanks[0]->SetTankIcon(GetSpriteByType(left));
    else
        _playerTanks[0]->ChangeDefaultIconState(true);
    if (right != TankType::None)
        _playerTanks[1]->SetTankIcon(GetSpriteByType(right));
    else
        _playerTanks[1]->ChangeDefaultIconState(left != TankType::None);
}

std::string TournamentPanelCanvas::GetSpriteByType(TankType type) {
    return ScrollViewTanksController::GetSpriteTank(type);
}

}
