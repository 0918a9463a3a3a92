/*
 * Decides which names, health bars and aiming aids are visible, from the teams and the state of
 * the match. InitHUDWithNicknames fills the two names in the battle window and does nothing
 * without one. SetActiveGUIObjects goes over all tanks, finds out which of them are aiming, and
 * passes that result to SetActiveLabels for the texts. Nothing is remembered here, so
 * SetActiveGUIObjects has to be called again when the state changes.
 */
#include "battle/match/MatchOverlays.h"

#include "battle/BattleWindow.h"
#include "battle/overlays/TankInfo.h"
#include "battle/overlays/TargetInfo.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankOverlays.h"
#include "battle/TrajectoryDrawer.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/LocalizationManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/TournamentCell.h"

#include <algorithm>

namespace GameFlow {

namespace {

constexpr float PlayerLabelScale = 2.1f;
constexpr float OtherLabelScale = 1.7f;
constexpr float ReadoutScale = 0.9f;

}

void MatchOverlays::InitHUDWithNicknames() const {
    BattleWindow* window = BattleWindow::Find();
    if (!window)
        return;
    // The online case below reads the first tank of both teams, so neither team may be empty by
    // then.
    if (_teams.IsHotSeat())
        window->InitHUDWithNicknames(
            LocalizationManager::LocalizedStringOrSource("ui.screen.result.player1.text"),
            LocalizationManager::LocalizedStringOrSource("ui.screen.result.player2.text"));
    else if (_teams.levelType == LevelType::LevelTournament)
        window->InitHUDWithNicknames(
            ContentManager::Instance()
                .GetTankByType(_teams.GetPlayerTank()->tankType)
                ->GetTankNameLocalization(),
            TournamentCell::GetTournamentName(LevelManager::Instance().CurrentChoosedTournament.number));
    else if (_teams.levelType == LevelType::Multiplayer)
        window->InitHUDWithNicknames(_teams.firstTeamTanks.front()->GetNickname(),
                                     _teams.secondTeamTanks.front()->GetNickname());
    else
        window->InitHUDWithNicknames("", "");
}

void MatchOverlays::SetActiveGUIObjects(LevelState state) const {
    // Outside of the two targeting states this is null, so no tank is aiming and the trajectories
    // are hidden.
    const Team* acting = state == LevelState::FirstTeamTargeting    ? &_teams.firstTeamTanks
                         : state == LevelState::SecondTeamTargeting ? &_teams.secondTeamTanks
                                                                    : nullptr;
    for (const Ref<Tank>& tank : _teams.tanks) {
        // For example, during SecondTeamTargeting a bot of the second team fails at IsAI, and a
        // living player's tank of the first team fails the search in the acting team.
        const bool isAiming = acting && tank->IsPlayerTank() && tank->IsAlive() && !tank->IsAI() &&
                              std::ranges::find(*acting, tank) != acting->end();
        tank->GetTrajectoryDrawer().GetOwner().SetActive(isAiming);
        // Dead tanks keep the depth they had.
        if (tank->IsAlive())
            tank->SetDepth(tank->IsPlayerTank() ? -1 : 0);
        SetActiveLabels(*tank, isAiming);
    }
}

// Shows or hides the texts at a tank: the name with the health bar, and the angle and power of its aim. Only
// the tanks of a tournament have their own health bars: in other matches the two bars at the top of the
// screen are enough.
void MatchOverlays::SetActiveLabels(Tank& tank, bool isAiming) const {
    TankInfo* label = tank.GetOverlays().GetTankInfo();
    TargetInfo* readout = tank.GetOverlays().GetTargetInfo();
    if (!label || !readout)
        return;
    const float scale = tank.IsPlayerTank() ? PlayerLabelScale : OtherLabelScale;
    label->GetTransform().SetScale({scale, scale, 1});
    // Smoke hides the name of other tanks, but not that of the player's own.
    const bool isSeen = tank.IsAlive() && (!tank.IsInSmoke() || tank.IsPlayerTank());
    label->GetOwner().SetActive(isSeen && _teams.levelType == LevelType::LevelTournament);
    label->SetActiveHealthBar(tank.IsAlive());
    readout->GetTransform().SetScale({ReadoutScale, ReadoutScale, 1});
    readout->GetOwner().SetActive(isAiming);
}

}
