#include "progress/gifts/DailyBonusManager.h"

#include "progress/ProgressManager.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(DailyBonusManager)

namespace {

/// The same all over the world, and it never goes back.
DateTime GetWorldTime() {
    const ProgressManager& progress = ProgressManager::Instance();
    return std::max(DateTime::UtcNow().AddSeconds(-progress.GetCheatedTime()),
                    progress.LastRealUtcDate.Get());
}

}

// Who has never taken it gets it for each day since the first start.
int DailyBonusManager::GetRewardDaysCount() const {
    const ProgressManager& progress = ProgressManager::Instance();
    const DateTime firstLaunch = progress.FirstLaunchExactTime;
    const DateTime last = _lastClaim.Get() == DateTime() ? firstLaunch.ToUtc() : _lastClaim.Get();
    return firstLaunch == DateTime() ? 0 : int((GetWorldTime() - last) / 86400);
}

void DailyBonusManager::ClaimReward() {
    _lastClaim = GetWorldTime();
}

}
