#include "tutorial/MenuTutorialController.h"

#include "progress/ProgressManager.h"
#include "progress/ProposalManager.h"

namespace GameFlow {

COMPONENT(MenuTutorialController)

void MenuTutorialController::TryActivateTutor() {
    Hide();
    if (ProgressManager::Instance().GetBattleCount() == 0)
        ShowButton(0);
    else if (ProposalManager::Instance().IsFirstFreeChestWaiting())
        ShowButton(1);
}

void MenuTutorialController::ShowButton(int partIndex) {
    if (!_signalBus)
        return;
    currentPartIndex = partIndex;
    _showing = ShowUntilPressed();
    Run(*_showing);
}

Task<> MenuTutorialController::ShowUntilPressed() {
    const Part part = tutorialParts[std::size_t(currentPartIndex)];
    co_await ShowUntilCompleted(part);
    part->Hide();
}

void MenuTutorialController::Hide() {
    if (!_showing || _showing->IsFinished())
        return;
    _showing->Stop();
    tutorialParts[std::size_t(currentPartIndex)]->Hide();
}

}
