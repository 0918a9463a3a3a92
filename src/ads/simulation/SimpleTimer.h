/*
 * Counts down by the seconds that its owner passes to Tick, and then calls a function.
 */
#pragma once

#include <functional>

namespace GameFlow {

class SimpleTimer {
public:
    float RemainingTime = 0;  ///< Seconds until the function is called.

    void Reset(float seconds, std::function<void()> onCompleted = {}) {
        RemainingTime = seconds;
        _onCompleted = std::move(onCompleted);
        // With 0 seconds the function runs within Reset, before any Tick.
        if (seconds == 0)
            Complete();
    }
    void Tick(float seconds) {
        // Keeps a finished timer from calling again.
        if (RemainingTime <= 0)
            return;
        RemainingTime -= seconds;
        if (RemainingTime <= 0)
            Complete();
    }

private:
    void Complete() {
        RemainingTime = 0;
        if (_onCompleted)
            _onCompleted();
    }

    std::function<void()> _onCompleted;
};

}
