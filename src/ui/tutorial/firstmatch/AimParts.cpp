/*
 * Scripts the player's turns in the tutorial match as coroutines: a hint about aiming, a guided
 * shot and the later shots. Each Play waits for the level to reach certain states, sets up what
 * the player sees in between, and ends with Complete.
 */
#include "ui/tutorial/firstmatch/AimParts.h"

#include "ads/CustomAdvertisingManager.h"
#include "battle/tanks/Tank.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/WeaponType.h"
#include "progress/CharacterManager.h"
#include "ui/battle/GameWindow.h"
#include "ui/tutorial/firstmatch/LevelTutorial.h"

namespace GameFlow {

COMPONENT(ShowAimTutorialPopup)
COMPONENT(Targeting)
COMPONENT(PlayerShotLoop)

Task<> ShowAimTutorialPopup::Play() {
    levelTutorial->HideControls();
    co_await WaitForState(LevelState::FirstTeamTargeting);
    co_await ShowHint(Hint::Aim);
    Report(3);
    Complete();
}

Task<> Targeting::Play() {
    GetWindow().SetActiveInner(true);
    GetWindow().EnableFireButtons(false);
    GetWindow().SetActiveAimTutorial(true);
    CustomAdvertisingManager::Instance().ShowBanner();
    co_await WaitForState(LevelState::FirstTeamTargeting);
    levelTutorial->SetActiveRightPanel(true);
    levelTutorial->ShowTargetingTutorial(true);
    levelTutorial->TutorialTargeting();
    co_await WaitForState(LevelState::FirstTeamShoot);
    // Limits the report to the first shot: a count of 0 reports and becomes 1, so another run of
    // this part skips it.
    if (levelTutorial->TutorCountShotPlayer == 0) {
        Report(4);
        levelTutorial->TutorCountShotPlayer = 1;
    }
    levelTutorial->ShowTargetingTutorial(false);
    // The lights stay until the shot is over and the level has reached BonusTime.
    co_await WaitForState(LevelState::BonusTime);
    levelTutorial->DestroyLights();
    Complete();
}

void Targeting::Hide() {
    GetWindow().EnableFireButtons(false);
}

Task<> PlayerShotLoop::Play() {
    // The weapon may be changed only after this wait, since the beginning of a turn replaces the
    // loaded one.
    co_await WaitForState(LevelState::FirstTeamTargeting);
    levelTutorial->ActivateFullHUD();
    levelTutorial->GetPlayerTank()->ChangeWeapon(CharacterManager::Instance().WeaponByType(WeaponType::Nuke),
                                                 1);
    co_await WaitForState(LevelState::FirstTeamShoot);
    Complete();
}

}
