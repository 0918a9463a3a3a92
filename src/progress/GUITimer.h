#pragma once

#include "engine/core/Event.h"

namespace GameFlow {

/// A countdown. Its owner has to call UpdateTimer in each frame:
///
///     _timer.OnTimerChanged.Add(this, &YouDiedPopup::ShowSeconds);
///     _timer.InitializeTimer(10, true);  // With false, it waits for SetIsTimerActive.
class GUITimer {
public:
    /// Raised once a second with the seconds that are left, rounded up, and at the end with 0.
    engine::Event<int> OnTimerChanged;

    /// Sets the seconds that are left, without raising OnTimerChanged.
    void InitializeTimer(float defaultTimerStartValue, bool isTimerActive);

    bool IsTimerActive() const { return _isTimerActive; }
    void SetIsTimerActive(bool isActive) { _isTimerActive = isActive; }
    float GetTimerInSeconds() const { return float(_timerInSeconds); }
    void SetTimerInSeconds(float seconds) { _timerInSeconds = seconds; }

    void UpdateTimer(float deltaTime);

    void ForceTimeChangeEvent() const { OnTimerChanged(int(_timerInSeconds)); }

private:
    double _timerInSeconds = 0;  // A float would ignore single frames while more than six days are left.
    bool _isTimerActive = false;
};

}
