#pragma once

#include "foundation/Saved.h"
#include "progress/TimeState.h"

#include <functional>
#include <optional>

namespace GameFlow {

/// How long and on which days the player plays, and whether the clock can be trusted. It is a part of
/// ProgressManager.
class PlayTime {
public:
    Saved<float> SavedGameMinutes{"Spent_Minutes_InGame"};  ///< Of earlier sessions.
    Saved<int> TotalSessionsCount{"total_sessions_count"};
    Saved<DateTime> LastSession{"last_register_session"};
    Saved<DateTime> FirstLaunchTime{"first_launch_time"};  ///< Midnight of that day.
    Saved<DateTime> FirstLaunchExactTime{"first_launch_exact_time"};
    Saved<int> LastSendedRetentionDay{"last_sended_retention_day"};
    Saved<bool> IsNeedSendRetentionEvents{"is_need_send_retention_events"};
    Saved<int> CurrentDayReturnCount{"current_day_return_count"};
    Saved<int> DayForCurrentDayReturnCount{"day_for_current_day_return_count"};
    Saved<DateTime> LastRealUtcDate{"last_real_utc_date"};
    DateTime GameStartDateTime;

    void IncSessionCount() { TotalSessionsCount += 1; }
    float GetMinutesInCurrentSession() const;  ///< Since the last pause.
    float GetTotalGameMinutes() const { return SavedGameMinutes + GetMinutesInCurrentSession(); }
    float GetTimeInCurrentSession() const;  ///< Seconds since the start, without those in the background.

    /// Notes it when the player comes back on one of the days that count.
    void CheckRetentionEvents();

    // No server is asked, so the clock of the phone is always right.
    void CheckServerTime(const std::function<void(double cheatedSeconds, TimeState)>& callback = {});
    DateTime LastServerTime;
    double GetCheatedTime() const { return _cheatedTime; }  ///< Seconds.
    void SetCheatedTime(double seconds);
    TimeState GetCurrentTimeState() const { return _currentTimeState; }

protected:
    void BeginSession();
    void CountFirstLaunch();
    void AddSessionMinutes();
    void OnPause(bool isPaused);
    void OnFocus(bool hasFocus);

private:
    // Since when the player plays, by a clock that he cannot set. Empty while the game is paused.
    std::optional<double> _startSessionTime;
    std::optional<double> _timeInBackground;  // Since when the player looks away, in seconds.
    double _allTimeInBackground = 0;
    double _cheatedTime = 0;
    TimeState _currentTimeState = TimeState::None;
};

}
