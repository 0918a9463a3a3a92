/*
 * Plays the tutorial once when the match starts and then marks it as passed, unless it was passed
 * before or the player has more than two battles.
 */
#include "ui/tutorial/firstmatch/FirstMatchTutorialController.h"

#include "progress/ProgressManager.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(FirstMatchTutorialController)

void FirstMatchTutorialController::OnStart() {
    if (_signalBus)
        Run(TryRunTutorial());
}

Task<> FirstMatchTutorialController::TryRunTutorial() {
    ProgressManager& progress = ProgressManager::Instance();
    if (progress.GetBattleCount() > 2)
        progress.IsPassedFistMatchTutorial = true;
    if (progress.IsPassedFistMatchTutorial)
        co_return;
    // The list has to be shortened before Show() starts.
    if (shortTutorial)
        for (const Part& part : longTutorialAdditionalParts)
            std::erase(tutorialParts, part);
    co_await Show();
    progress.IsPassedFistMatchTutorial = true;
}

}
