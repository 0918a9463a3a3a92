/*
 * Measures play time with a clock that runs independently of the device's date, and keeps calendar
 * dates for the first start and for returning players. BeginSession sets a start time, and
 * AddSessionMinutes adds the minutes since then to the saved total and clears it, so the two
 * alternate on pause and resume. Focus is tracked separately and affects only
 * GetTimeInCurrentSession.
 */
#include "progress/PlayTime.h"

#include "engine/core/Time.h"
#include "services/analytics/AnalyticsKeys.h"

#include <algorithm>

namespace GameFlow {

using engine::Time;

namespace {

constexpr float LongestPlausibleMinutes = 100.0f * 365 * 24 * 60;

// For this many hours after the first start it is still the first day, even after midnight.
constexpr int FIRST_DAY_RETENTION_HOURS_OFFSET = 4;
// If the clock of the device is ahead by up to this many minutes, it still counts as right.
constexpr int USER_TIME_IN_MINUTES_OFFSET = 5;

}

void PlayTime::BeginSession() {
    // A saved total of 100 years or more can't be real, so it starts again at 0.
    if (SavedGameMinutes >= LongestPlausibleMinutes)
        SavedGameMinutes = 0;
    _startSessionTime = Time::RealNow();
}

void PlayTime::CountFirstLaunch() {
    // If either date is missing, both are set again, so that they describe the same start.
    if (FirstLaunchTime.Get() != DateTime() && FirstLaunchExactTime.Get() != DateTime())
        return;
    FirstLaunchTime = DateTime::Today();
    FirstLaunchExactTime = DateTime::Now();
}

void PlayTime::OnPause(bool isPaused) {
    if (isPaused)
        AddSessionMinutes();
    else
        BeginSession();
}

void PlayTime::OnFocus(bool hasFocus) {
    if (!hasFocus) {
        _timeInBackground = Time::RealNow();
        return;
    }
    // The exchange empties the stored time, so gaining focus twice in a row doesn't count the same
    // absence twice.
    if (_timeInBackground)
        _allTimeInBackground += Time::RealNow() - *std::exchange(_timeInBackground, {});
    CheckServerTime();
}

float PlayTime::GetMinutesInCurrentSession() const {
    return _startSessionTime ? float((Time::RealNow() - *_startSessionTime) / 60) : 0;
}

float PlayTime::GetTimeInCurrentSession() const {
    return float(Time::RealNow() - _allTimeInBackground);
}

void PlayTime::AddSessionMinutes() {
    // Without a running session this adds 0, so a pause followed by an unload counts the minutes
    // once.
    SavedGameMinutes += GetMinutesInCurrentSession();
    _startSessionTime.reset();
}

void PlayTime::CheckServerTime(const std::function<void(double, TimeState)>& callback) {
    LastServerTime = DateTime::UtcNow();
    SetCheatedTime(DateTime::UtcNow() - LastServerTime);
    LastRealUtcDate = DateTime::UtcNow().AddSeconds(-_cheatedTime);
    if (callback)
        callback(_cheatedTime, _currentTimeState);
}

void PlayTime::SetCheatedTime(double seconds) {
    _cheatedTime = seconds;
    // The limit is 300 seconds. Exactly 300, or a clock that is behind, still counts as Normal.
    _currentTimeState = seconds > USER_TIME_IN_MINUTES_OFFSET * 60 ? TimeState::Cheated : TimeState::Normal;
}

void PlayTime::CheckRetentionEvents() {
    const double hours = (DateTime::Now() - FirstLaunchExactTime) / 3600;
    // After a first start at 23:00, a return at 02:00 is 3 hours later and counts as day 0. At
    // 04:00 it is 5 hours later, and the change of date makes it day 1.
    const int days =
        hours > FIRST_DAY_RETENTION_HOURS_OFFSET ? int((DateTime::Today() - FirstLaunchTime) / 86400) : 0;
    constexpr std::array counted = AnalyticsKeys::RETENTION_DAYS_EVENT_NUMBERS;
    if (std::ranges::find(counted, days) != counted.end())
        LastSendedRetentionDay = days;
}

}
