/*
 * Measures progress in battles. The base setup runs first, so the values set here replace any that
 * it stores, and OnMatchEnded then feeds UpdateProgress.
 */
#include "ui/legacy/menu/VSFriendUnlockTrigger.h"

#include "progress/ProgressManager.h"

namespace GameFlow {

COMPONENT(VSFriendUnlockTrigger)

void VSFriendUnlockTrigger::SetupLocks() {
    ButtonLockTrigger::SetupLocks();
    requiredToUnlock = ProgressManager::Instance().GetMatchesToUnlockFriendMode();
    currentProgress = ProgressManager::Instance().GetBattleCount();
    ProgressManager::OnMatchEnded.Add(this, &VSFriendUnlockTrigger::UpdateProgress);
}

}
