/*
 * Runs one menu hint at a time, as a task that shows a part, waits for its completion signal and
 * hides it again. TryActivateTutor stops a running hint before it chooses the next from the
 * player's progress.
 */
#include "tutorial/MenuTutorialController.h"

#include "progress/ProgressManager.h"

namespace GameFlow {

COMPONENT(MenuTutorialController)

void MenuTutorialController::TryActivateTutor() {
    Hide();
    const ProgressManager& progress = ProgressManager::Instance();
    // After exactly one battle nothing is shown: part 0 is for none, part 1 for two or more.
    if (progress.GetBattleCount() == 0)
        ShowButton(0);
    else if (progress.GetBattleCount() >= 2 && !progress.IsCompletedFreeChest)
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
    // The stopped task no longer reaches its own Hide call, so the part is hidden here.
    tutorialParts[std::size_t(currentPartIndex)]->Hide();
}

}
