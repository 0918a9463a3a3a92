/*
 * Gives ButtonLockTrigger the number of opened tanks and the number needed, then reports a new
 * count whenever a tank is added.
 */
#include "ui/legacy/menu/TournamentUnlockTrigger.h"

#include "foundation/LocalizationManager.h"
#include "progress/ProgressManager.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(TournamentUnlockTrigger)

void TournamentUnlockTrigger::SetupLocks() {
    const ProgressManager& progress = ProgressManager::Instance();
    unlockType = LocalizationManager::LocalizedStringOrSource(TOURNAMENT_UNLOCK_KEY);
    requiredToUnlock = progress.TanksNeedToUnlockTournamentMode(0);
    currentProgress = int(progress.GetOpenedTanks().size());
    ProgressManager::OnTankAdded.Add(this, &TournamentUnlockTrigger::OnTankAdded);
}

// Counts the new tank too, because GetOpenedTanks may not contain it yet.
void TournamentUnlockTrigger::OnTankAdded(TankType type) {
    const std::vector<TankType> tanks = ProgressManager::Instance().GetOpenedTanks();
    // The comparison counts as 1 or 0. With two tanks listed, a type that is not among them gives
    // 2 + 1 = 3, and a listed one gives 2.
    UpdateProgress(int(tanks.size()) + (std::ranges::find(tanks, type) == tanks.end()));
}

}
