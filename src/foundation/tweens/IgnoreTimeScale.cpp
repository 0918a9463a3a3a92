/*
 * Measures real time between calls; OnEnable restarts the measurement, so that time spent disabled
 * isn't counted.
 */
#include "foundation/tweens/IgnoreTimeScale.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(IgnoreTimeScale)

void IgnoreTimeScale::OnEnable() {
    _lastRealTime = Time::RealNow();
}

float IgnoreTimeScale::UpdateRealDeltaTime() {
    constexpr double Unit = 0.00001;
    _realTime = Time::RealNow();
    const double passed = std::max(0.0, _realTime - _lastRealTime.value_or(_realTime)) + _actual;
    const double delta = std::trunc(passed / Unit + Time::Tolerance) * Unit;
    _actual = passed - delta;
    _lastRealTime = _realTime;
    // The cap comes after _actual is set, so the excess is dropped: 3 seconds give 1, and the
    // other 2 don't return.
    return float(std::min(delta, 1.0));
}

}
