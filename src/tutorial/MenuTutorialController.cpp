#include "tutorial/MenuTutorialController.h"

#include "progress/ContentManager.h"
#include "progress/ProgressManager.h"
#include "progress/ProposalManager.h"

namespace GameFlow {

COMPONENT(MenuTutorialController)

void MenuTutorialController::TryActivateTutor() {
    Hide();
    const ProgressManager& progress = ProgressManager::Instance();
    const int battles = progress.GetBattleCount();
    if (battles == 0)
        ShowButton(0);
    else if (battles >= 2 && !progress.IsCompletedFreeChest && IsFreeChestWaiting())
        ShowButton(1);
}

// Without one the player would be led into the shop for ever.
bool MenuTutorialController::IsFreeChestWaiting() {
    return ContentManager::Instance().GetChestByType(ChestsType::Free)->GetCountAvailable() > 0 ||
           (!ProgressManager::Instance().IsFreeChestAdded &&
            ProposalManager::Instance().IsTimerChestAvailable());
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
