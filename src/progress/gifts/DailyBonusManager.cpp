#include "progress/gifts/DailyBonusManager.h"

#include "progress/ProgressManager.h"
#include "progress/ProposalManager.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(DailyBonusManager)

namespace {

constexpr double SecondsOfDay = 86400;

/// Returns the time in UTC. It never goes back, even if the player changes the clock.
DateTime GetWorldTime() {
    const ProgressManager& progress = ProgressManager::Instance();
    return std::max(DateTime::UtcNow().AddSeconds(-progress.GetCheatedTime()),
                    progress.LastRealUtcDate.Get());
}

}

// Returns for how many days the player gets the daily bonus. If the player has never taken it, the days since
// the first start count.
int DailyBonusManager::GetRewardDaysCount() const {
    const ProgressManager& progress = ProgressManager::Instance();
    const DateTime firstLaunch = progress.FirstLaunchExactTime;
    const DateTime last = _lastClaim.Get() == DateTime() ? firstLaunch.ToUtc() : _lastClaim.Get();
    if (firstLaunch == DateTime() || ProposalManager::GetTimeNeed(SecondsOfDay, last.ToLocal()) > 0)
        return 0;
    return std::max(1, int((GetWorldTime() - last) / SecondsOfDay));
}

void DailyBonusManager::ClaimReward() {
    _lastClaim = GetWorldTime();
}

}
