/*
 * Reads the goal and the current count from ProgressManager, then has UpdateProgress called after
 * each match, so the button unlocks while the menu exists.
 */
#include "ui/legacy/menu/MultiplayerUnlockTrigger.h"

#include "progress/ProgressManager.h"

namespace GameFlow {

COMPONENT(MultiplayerUnlockTrigger)

void MultiplayerUnlockTrigger::SetupLocks() {
    ButtonLockTrigger::SetupLocks();
    requiredToUnlock = ProgressManager::Instance().GetMatchesToUnlockOnlineMode();
    currentProgress = ProgressManager::Instance().GetBattleCount();
    ProgressManager::OnMatchEnded.Add(this, &MultiplayerUnlockTrigger::UpdateProgress);
}

}
