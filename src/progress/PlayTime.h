#pragma once

#include "foundation/Saved.h"
#include "progress/TimeState.h"

#include <functional>
#include <optional>

namespace GameFlow {

/// Measures how long and on which days the player plays, and whether the clock of the device can be trusted.
/// Base class of ProgressManager.
class PlayTime {
public:
    Saved<float> SavedGameMinutes{"Spent_Minutes_InGame"};  ///< Minutes of play in all earlier sessions.
    Saved<int> TotalSessionsCount{"total_sessions_count"};
    Saved<DateTime> LastSession{"last_register_session"};
    /// Midnight before the first start of the game.
    Saved<DateTime> FirstLaunchTime{"first_launch_time"};
    Saved<DateTime> FirstLaunchExactTime{"first_launch_exact_time"};
    Saved<int> LastSendedRetentionDay{"last_sended_retention_day"};
    Saved<bool> IsNeedSendRetentionEvents{"is_need_send_retention_events"};
    /// How often the player has come back on one day. Not used.
    Saved<int> CurrentDayReturnCount{"current_day_return_count"};
    /// The day to which CurrentDayReturnCount belongs. Not used.
    Saved<int> DayForCurrentDayReturnCount{"day_for_current_day_return_count"};
    Saved<DateTime> LastRealUtcDate{"last_real_utc_date"};
    DateTime GameStartDateTime;

    void IncSessionCount() { TotalSessionsCount += 1; }
    /// Minutes of play since the last pause. 0 while the game is paused.
    float GetMinutesInCurrentSession() const;
    float GetTotalGameMinutes() const { return SavedGameMinutes + GetMinutesInCurrentSession(); }
    /// Seconds since the game was started, without the time in the background.
    float GetTimeInCurrentSession() const;

    /// Stores the number of days since the first start, if analytics counts the players who return after that
    /// many days.
    void CheckRetentionEvents();

    // Checks the clock of the device. There is no server to ask for the time, so the clock always counts as
    // right.
    void CheckServerTime(const std::function<void(double cheatedSeconds, TimeState)>& callback = {});
    DateTime LastServerTime;
    /// Seconds by which the clock of the device is ahead.
    double GetCheatedTime() const { return _cheatedTime; }
    void SetCheatedTime(double seconds);
    TimeState GetCurrentTimeState() const { return _currentTimeState; }

protected:
    void BeginSession();
    void CountFirstLaunch();
    void AddSessionMinutes();
    void OnPause(bool isPaused);
    void OnFocus(bool hasFocus);

private:
    /// Start of the current session, measured by a clock that the player can't change. Empty while the game
    /// is paused.
    std::optional<double> _startSessionTime;
    std::optional<double> _timeInBackground;  // Time at which the game went into the background, in seconds.
    double _allTimeInBackground = 0;
    double _cheatedTime = 0;
    TimeState _currentTimeState = TimeState::None;
};

}
