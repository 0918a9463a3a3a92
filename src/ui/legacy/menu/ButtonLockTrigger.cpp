/*
 * Turns a progress count into the state and text of one menu button, which MainMenu then applies.
 * SetupLocks must run before the first UpdateProgress, as overrides may set the starting count and
 * the goal there.
 */
#include "ui/legacy/menu/ButtonLockTrigger.h"

#include "foundation/LocalizationManager.h"
#include "ui/legacy/menu/MainMenu.h"

namespace GameFlow {

COMPONENT(ButtonLockTrigger)

void ButtonLockTrigger::OnCreate() {
    SetupLocks();
    UpdateProgress(currentProgress);
}

void ButtonLockTrigger::SetupLocks() {
    unlockType = LocalizationManager::LocalizedStringOrSource(UNLOCK_KEY);
}

void ButtonLockTrigger::UpdateProgress(int progress) {
    if (_unlockedAlready)
        return;
    currentProgress = progress;
    // With 5 needed, 4 shows the lock, exactly 5 gives Notification and ends further updates, and
    // 6 gives Normal.
    _unlockedAlready = progress == requiredToUnlock;
    if (progress < requiredToUnlock)
        return mainMenu->InitializeMenuButton(
            type, UIButtonState::Locked,
            std::to_string(progress) + "/" + std::to_string(requiredToUnlock) + " " + unlockType);
    mainMenu->InitializeMenuButton(type,
                                   _unlockedAlready ? UIButtonState::Notification : UIButtonState::Normal,
                                   LocalizationManager::LocalizedStringOrSource(key));
}

}
