#include "ui/tutorial/firstmatch/FirstMatchTutorialController.h"

#include "progress/ProgressManager.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(FirstMatchTutorialController)

void FirstMatchTutorialController::OnStart() {
    if (_signalBus)
        TryRunTutorial();
}

// Whoever has fought that often knows it all.
void FirstMatchTutorialController::TryRunTutorial() {
    ProgressManager& progress = ProgressManager::Instance();
    if (progress.GetBattleCount() > 2)
        progress.IsPassedFistMatchTutorial = true;
    if (progress.IsPassedFistMatchTutorial)
        return;
    if (shortTutorial)
        for (const Part& part : longTutorialAdditionalParts)
            std::erase(tutorialParts, part);
    Run(Show());
}

}
