#include "progress/gifts/DailyBonusManager.h"

#include "progress/ProgressManager.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(DailyBonusManager)

namespace {

constexpr double SecondsOfDay = 86400;
constexpr int LongestPlausibleDays = 10 * 365;

/// Returns the time in UTC. It never goes back, even if the player changes the clock.
DateTime GetWorldTime() {
    const ProgressManager& progress = ProgressManager::Instance();
    return std::max(DateTime::UtcNow().AddSeconds(-progress.GetCheatedTime()),
                    progress.LastRealUtcDate.Get());
}

}

// If the player has never taken the bonus, the days since the first start count. A device with an empty
// battery may have started in 1970: then one day counts.
int DailyBonusManager::GetRewardDaysCount() const {
    const ProgressManager& progress = ProgressManager::Instance();
    const DateTime firstLaunch = progress.FirstLaunchExactTime;
    if (firstLaunch == DateTime())
        return 0;
    const DateTime last = _lastClaim.Get() == DateTime() ? firstLaunch.ToUtc() : _lastClaim.Get();
    const int days = std::max(0, int((GetWorldTime() - last) / SecondsOfDay));
    return days > LongestPlausibleDays ? 1 : days;
}

void DailyBonusManager::ClaimReward() {
    _lastClaim = GetWorldTime();
}

}
