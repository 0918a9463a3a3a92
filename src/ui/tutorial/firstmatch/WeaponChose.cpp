#include "ui/tutorial/firstmatch/WeaponChose.h"

#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/WeaponType.h"
#include "foundation/Signals.h"
#include "foundation/SignalWaitExtensions.h"
#include "progress/ProgressManager.h"
#include "ui/tutorial/firstmatch/LevelTutorial.h"

namespace GameFlow {

COMPONENT(WeaponChose)

namespace {

/// Whether a weapon finds its target by itself, or is so strong that it hardly misses.
bool HitsWithRoughAim(WeaponType type) {
    return type == WeaponType::Homing || type == WeaponType::Nuke;
}

}

// The next part begins as soon as the weapon is chosen, but this part goes on until the shot, to count it.
Task<> WeaponChose::Play() {
    co_await WaitForState(LevelState::FirstTeamTargeting);
    auto& wasWeaponChosen = ProgressManager::Instance().TutorIsFistSelectWeapon;
    levelTutorial->ShowWeaponChooseTutorial(weaponInfos, HitsWithRoughAim(requiredWeaponType));
    co_await SignalWaitExtensions::WaitForSignalAsync<ClickChangeWeaponSignal>(*_signalBus);
    Report(wasWeaponChosen ? 12 : 6);
    co_await SignalWaitExtensions::WaitForSignalAsync<WeaponChangedSignal>(
        *_signalBus, [wanted = requiredWeaponType](const WeaponChangedSignal& signal) {
            return signal.newWeapon == wanted;
        });
    Report(wasWeaponChosen ? 13 : 7);
    levelTutorial->SetActiveRightPanel(true);
    levelTutorial->PrepareToShot();
    wasWeaponChosen = true;
    Complete();
    co_await WaitForState(LevelState::FirstTeamShoot);
    const int shot = levelTutorial->TutorCountShotPlayer++;
    if (shot == 1 || shot == 2)
        Report(shot == 1 ? 8 : 14);
}

}
