#include "progress/gifts/DailyBonusManager.h"

#include "progress/ProgressManager.h"

namespace GameFlow {

COMPONENT(DailyBonusManager)

// Who has never taken it gets it for each day since the first start.
int DailyBonusManager::GetRewardDaysCount() const {
    const ProgressManager& progress = ProgressManager::Instance();
    const DateTime firstLaunch = progress.FirstLaunchExactTime;
    const DateTime last = _lastClaim.Get() == DateTime() ? firstLaunch.ToUtc() : _lastClaim.Get();
    return firstLaunch == DateTime() ? 0 : int((progress.GetWorldTime() - last) / 86400);
}

void DailyBonusManager::ClaimReward() {
    _lastClaim = ProgressManager::Instance().GetWorldTime();
}

}
