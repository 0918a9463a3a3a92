#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Base of Tweener, which uses none of its functions. Measures real time, which goes on while the game is
/// paused or in slow motion.
class IgnoreTimeScale : public Component {
    FIELDS(IgnoreTimeScale, Component)

public:
    /// Returns the seconds since the previous call, or since the component was enabled, but at most 1. The
    /// result is rounded down to a multiple of 0.01 ms, and the rest is added to the next result.
    float UpdateRealDeltaTime();

    double RealTime() const { return _realTime; }  ///< At the latest UpdateRealDeltaTime, in seconds.

    void OnEnable() override;

private:
    double _realTime = 0;
    std::optional<double> _lastRealTime;
    double _actual = 0;  // Seconds that were rounded off, for the next UpdateRealDeltaTime.
};

}
