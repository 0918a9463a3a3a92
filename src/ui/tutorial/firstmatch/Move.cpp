/*
 * Runs one step of the tutorial as a coroutine: it waits for the player's turn, creates a crate,
 * hides the controls and shows a hint. Then it waits for two signals in order, first for driving,
 * then for receiving the crate, and reports progress after each. The step completes only after the
 * second.
 */
#include "ui/tutorial/firstmatch/Move.h"

#include "battle/BonusManager.h"
#include "battle/tanks/Tank.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/Signals.h"
#include "foundation/SignalWaitExtensions.h"
#include "ui/tutorial/firstmatch/LevelTutorial.h"

namespace GameFlow {

COMPONENT(Move)

// Waits for the player's turn: an earlier change of turns would stop the opponent's projectile in the air.
Task<> Move::Play() {
    // An offset from the tank, not a place: a tank at (100, 50, 0) gets its crate at (1600, 2050,
    // 0).
    constexpr Vec3 ToCrate = {1500, 2000, 0};
    co_await WaitForState(LevelState::FirstTeamTargeting);
    levelTutorial->SetActiveRightPanel(false);
    levelTutorial->ChangeMoveTutorialState(true);
    BonusManager::Instance().CreateTutorialBonusBox(
        levelTutorial->GetPlayerTank()->GetTransform().GetWorldPosition() + ToCrate);
    co_await Seconds(showPopupDelay);
    levelTutorial->HideControls();
    co_await ShowHint(Hint::Move, [this] { levelTutorial->PrepareBeforeMoving(); });
    levelTutorial->ShowMoveTutorial();
    co_await SignalWaitExtensions::WaitForSignalAsync<MovePlayerTankSignal>(*_signalBus);
    Report(10);
    co_await SignalWaitExtensions::WaitForSignalAsync<AirDropReceived>(*_signalBus);
    Report(11);
    levelTutorial->ShowSecondWeaponChooseTutorial();
    levelTutorial->ChangeMoveTutorialState(false);
    Complete();
}

}
