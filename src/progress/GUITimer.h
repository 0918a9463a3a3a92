#pragma once

#include "engine/core/Event.h"

namespace GameFlow {

/// A countdown. Whoever owns it lets it run, frame by frame:
///
///     _timer.OnTimerChanged.Add(this, &YouDiedPopup::ShowSeconds);
///     _timer.InitializeTimer(10, true);
class GUITimer {
public:
    /// The seconds that were left before this one, and 0 once at the end.
    engine::Event<int> OnTimerChanged;

    /// Sets it without telling anybody.
    void InitializeTimer(float defaultTimerStartValue, bool isTimerActive);

    bool IsTimerActive() const { return _isTimerActive; }
    void SetIsTimerActive(bool isActive) { _isTimerActive = isActive; }
    float GetTimerInSeconds() const { return _timerInSeconds; }
    void SetTimerInSeconds(float seconds) { _timerInSeconds = seconds; }

    void UpdateTimer(float deltaTime);

    /// Tells the whole seconds that are left, though nothing has changed.
    void ForceTimeChangeEvent() const { OnTimerChanged(int(_timerInSeconds)); }

private:
    float _timerInSeconds = 0;
    bool _isTimerActive = false;
};

}
