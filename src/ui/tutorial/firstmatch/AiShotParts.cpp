#include "ui/tutorial/firstmatch/AiShotParts.h"

#include "foundation/kinds/LevelState.h"
#include "progress/ProgressManager.h"
#include "ui/tutorial/firstmatch/LevelTutorial.h"

namespace GameFlow {

COMPONENT(AiShotPart)
COMPONENT(AiFirstShot)
COMPONENT(AiSecondShot)
COMPONENT(AIShootLoop)

// Waits for the opponent's turn, since the beginning of a turn replaces the loaded weapon.
Task<> AiShotPart::Play() {
    co_await WaitForState(LevelState::SecondTeamTargeting);
    levelTutorial->AiShot(_weaponType);
    co_await WaitForState(LevelState::SecondTeamShoot);
    ReportShot();
    co_await Seconds(endPartDelay);
    Complete();
}

void AIShootLoop::ReportShot() const {
    ProgressManager& progress = ProgressManager::Instance();
    if (!progress.IsAIShotLoop)
        Report(15);
    progress.IsAIShotLoop = true;
}

}
