/*
 * Writes attribution events into the Journal under "appsflyer" and decides by a fixed list which
 * story wins deserve one.
 */
#include "services/AppsFlyerAnalyticsServiceImplementor.h"

#include <algorithm>
#include <array>

namespace GameFlow {

using engine::Journal;

engine::Task<> AppsFlyerAnalyticsServiceImplementor::Initialize() {
    Journal::Write("appsflyer", "Initialize", {{"appID", _appsFlyerSettings.appID}});
    co_return;
}

void AppsFlyerAnalyticsServiceImplementor::SendEvent(const std::string& eventName,
                                                     const AnalyticsParameters& eventData) {
    Journal::Write("appsflyer", eventName, eventData);
}

bool AppsFlyerAnalyticsServiceImplementor::NeedToSendLevelComplete(int levelNumber) {
    // Exact matches only: 25 passes, while 20 and every level above 100 return false.
    constexpr std::array LevelsToTrack = {5, 10, 15, 25, 35, 50, 75, 100};
    return std::ranges::find(LevelsToTrack, levelNumber) != LevelsToTrack.end();
}

}
