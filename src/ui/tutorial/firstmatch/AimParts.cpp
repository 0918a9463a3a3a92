#include "ui/tutorial/firstmatch/AimParts.h"

#include "foundation/kinds/LevelState.h"
#include "ui/tutorial/firstmatch/LevelTutorial.h"

namespace GameFlow {

COMPONENT(ShowAimTutorialPopup)
COMPONENT(Targeting)
COMPONENT(PlayerShotLoop)

Task<> ShowAimTutorialPopup::Play() {
    co_await WaitForState(LevelState::FirstTeamTargeting);
    co_await ShowHint(Hint::Aim);
    Report(3);
    Complete();
}

Task<> Targeting::Play() {
    co_await WaitForState(LevelState::FirstTeamTargeting);
    levelTutorial->TutorialTargeting();
    co_await WaitForState(LevelState::FirstTeamShoot);
    Report(4);
    levelTutorial->TutorCountShotPlayer = 1;
    co_await WaitForState(LevelState::BonusTime);
    Complete();
}

Task<> PlayerShotLoop::Play() {
    co_await WaitForState(LevelState::FirstTeamTargeting);
    levelTutorial->ActivateFullHUD();
    co_await WaitForState(LevelState::FirstTeamShoot);
    Complete();
}

}
