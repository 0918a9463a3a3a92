#pragma once

#include "engine/animation/Curve.h"

#include <functional>
#include <optional>

namespace GameFlow {

/// Leads the battle camera from one value to another, step by step and in real time: a match that runs faster
/// does not hurry the camera.
class CameraTweener {
public:
    /// Without a curve it starts and ends softly.
    void Start(float duration, std::optional<engine::Curve> curve, std::function<void()> onFinished = {});
    void Stop() { _isRunning = false; }
    bool IsRun() const { return _isRunning; }

    /// Hands on the share of the way that is done. After the last one it tells who waits for the end.
    void Advance(float seconds, const std::function<void(float)>& apply);

private:
    float Ease(float factor) const;

    float _factor = 0;
    float _duration = 0;
    std::optional<engine::Curve> _curve;
    std::function<void()> _onFinished;
    bool _isRunning = false;
};

}
