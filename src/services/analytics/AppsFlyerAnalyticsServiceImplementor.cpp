#include "services/analytics/AppsFlyerAnalyticsServiceImplementor.h"

#include "foundation/CustomPlayerPrefs.h"
#include "foundation/DateTime.h"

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

// The moment in which it was asked for first, in seconds. The id of the phone stands beside it.
std::string AppsFlyerAnalyticsServiceImplementor::GetAppsFlyerId() {
    constexpr const char* Key = "appsflyer_id";
    if (CustomPlayerPrefs::GetString(Key).empty())
        CustomPlayerPrefs::SetString(Key,
                                     std::to_string((long long)(DateTime::UtcNow() - DateTime(2020, 1, 1))));
    return CustomPlayerPrefs::GetString(Key);
}

bool AppsFlyerAnalyticsServiceImplementor::NeedToSendLevelComplete(int levelNumber) {
    constexpr std::array LevelsToTrack = {5, 10, 15, 25, 35, 50, 75, 100};
    return std::ranges::find(LevelsToTrack, levelNumber) != LevelsToTrack.end();
}

}
