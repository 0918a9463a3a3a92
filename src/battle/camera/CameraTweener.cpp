#include "battle/camera/CameraTweener.h"

#include <cmath>
#include <numbers>
#include <utility>

namespace GameFlow {

void CameraTweener::Start(float duration, std::optional<engine::Curve> curve,
                          std::function<void()> onFinished) {
    _factor = 0;
    _duration = duration;
    _curve = std::move(curve);
    _onFinished = std::move(onFinished);
    _isRunning = true;
}

// Who waits for the end may start the next way.
void CameraTweener::Advance(float seconds, const std::function<void(float)>& apply) {
    if (!_isRunning)
        return;
    _factor = _duration > 0 ? _factor + seconds / _duration : 1;
    if (_factor < 1)
        return apply(Ease(_factor));
    _isRunning = false;
    apply(Ease(1));
    if (const auto onFinished = std::exchange(_onFinished, {}))
        onFinished();
}

float CameraTweener::Ease(float factor) const {
    if (_curve)
        return _curve->At(factor);
    constexpr float Turn = 2 * std::numbers::pi_v<float>;
    const float fromMiddle = 2 * (factor - std::sin(Turn * factor) / Turn) - 1;
    const float toEnd = 1 - std::abs(fromMiddle);
    return 0.5f + std::copysign(1 - toEnd * toEnd, fromMiddle) / 2;
}

}
