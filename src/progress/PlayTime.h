#pragma once

#include "foundation/Saved.h"
#include "progress/TimeState.h"

#include <functional>
#include <optional>

namespace GameFlow {

/// The part of ProgressManager that measures when and how long the player plays, and checks the clock.
class PlayTime {
public:
    Saved<float> SavedGameMinutes{"Spent_Minutes_InGame"};  ///< Minutes of play in all earlier sessions.
    Saved<int> TotalSessionsCount{"total_sessions_count"};
    Saved<DateTime> LastSession{"last_register_session"};
    Saved<DateTime> FirstLaunchTime{"first_launch_time"};  ///< Midnight before the first start of the game.
    Saved<DateTime> FirstLaunchExactTime{"first_launch_exact_time"};
    Saved<int> LastSendedRetentionDay{"last_sended_retention_day"};          ///< Never read.
    Saved<bool> IsNeedSendRetentionEvents{"is_need_send_retention_events"};  ///< Never read.
    // How often the player has come back on one day, and which day that was. Never set.
    Saved<int> CurrentDayReturnCount{"current_day_return_count"};
    Saved<int> DayForCurrentDayReturnCount{"day_for_current_day_return_count"};
    Saved<DateTime> LastRealUtcDate{"last_real_utc_date"};
    DateTime GameStartDateTime;  ///< Never read.

    void IncSessionCount() { TotalSessionsCount += 1; }
    float GetMinutesInCurrentSession() const;  ///< Since the last pause. 0 while the game is paused.
    float GetTotalGameMinutes() const { return SavedGameMinutes + GetMinutesInCurrentSession(); }
    float GetTimeInCurrentSession() const;  ///< Seconds since the start, without the time in the background.

    /// Stores the number of days since the first start, if analytics counts who returns after that many days.
    void CheckRetentionEvents();

    // There is no server to ask for the time, so the clock of the device always counts as right.
    void CheckServerTime(const std::function<void(double cheatedSeconds, TimeState)>& callback = {});
    DateTime LastServerTime;
    double GetCheatedTime() const { return _cheatedTime; }  ///< Seconds by which the clock is ahead.
    void SetCheatedTime(double seconds);
    TimeState GetCurrentTimeState() const { return _currentTimeState; }

protected:
    void BeginSession();
    void CountFirstLaunch();
    void AddSessionMinutes();
    void OnPause(bool isPaused);
    void OnFocus(bool hasFocus);

private:
    /// In seconds, by a clock that the player can't change. Empty while the game is paused.
    std::optional<double> _startSessionTime;
    std::optional<double> _timeInBackground;  // Time at which the game went into the background, in seconds.
    double _allTimeInBackground = 0;
    double _cheatedTime = 0;
    TimeState _currentTimeState = TimeState::None;
};

}
