#include "ui/tutorial/firstmatch/Move.h"

#include "foundation/kinds/LevelState.h"
#include "foundation/Signals.h"
#include "foundation/SignalWaitExtensions.h"
#include "ui/tutorial/firstmatch/LevelTutorial.h"

namespace GameFlow {

COMPONENT(Move)

Task<> Move::Play() {
    co_await WaitForState(LevelState::FirstTeamTargeting);
    levelTutorial->ChangeMoveTutorialState(true);
    levelTutorial->DropBox();
    co_await Seconds(showPopupDelay);
    co_await ShowHint(Hint::Move);
    levelTutorial->PrepareBeforeMoving();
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
