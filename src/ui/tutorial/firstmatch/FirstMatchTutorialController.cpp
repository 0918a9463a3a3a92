#include "ui/tutorial/firstmatch/FirstMatchTutorialController.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(FirstMatchTutorialController)

void FirstMatchTutorialController::OnStart() {
    if (!_signalBus)
        return;
    if (shortTutorial)
        for (const Part& part : longTutorialAdditionalParts)
            std::erase(tutorialParts, part);
    Run(Show());
}

}
