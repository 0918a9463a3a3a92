#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Measures real time, which goes on while the game is paused or slow.
class IgnoreTimeScale : public Component {
    FIELDS(IgnoreTimeScale, Component)

public:
    /// The seconds since the last call or since it was switched on, in whole hundredths of a millisecond. The
    /// rest counts next time. After a long pause it is one second at most.
    float UpdateRealDeltaTime();

    /// When that was measured last.
    double RealTime() const { return _realTime; }

    void OnEnable() override;

private:
    double _realTime = 0;
    std::optional<double> _lastRealTime;
    double _actual = 0;  // The rest that is still to count.
};

}
