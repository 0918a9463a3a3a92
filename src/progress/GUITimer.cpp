/*
 * Counts seconds down and raises OnTimerChanged whenever the whole part of the remaining time
 * changes.
 */
#include "progress/GUITimer.h"

#include <utility>

namespace GameFlow {

void GUITimer::InitializeTimer(float defaultTimerStartValue, bool isTimerActive) {
    _timerInSeconds = defaultTimerStartValue;
    _isTimerActive = isTimerActive;
}

void GUITimer::UpdateTimer(float deltaTime) {
    if (!_isTimerActive || _timerInSeconds <= 0)
        return;
    // From 10 to 9.98 the whole part drops from 10 to 9, so the event gets 10.
    const int before = int(std::exchange(_timerInSeconds, _timerInSeconds - deltaTime));
    if (_timerInSeconds <= 0) {
        _timerInSeconds = 0;
        _isTimerActive = false;
        // The timer is already stopped here, so a handler can start it again.
        OnTimerChanged(0);
    } else if (before != int(_timerInSeconds))
        OnTimerChanged(before);
}

}
