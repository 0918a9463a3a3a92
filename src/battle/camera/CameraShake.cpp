#include "battle/camera/CameraShake.h"

#include "engine/core/Random.h"

namespace GameFlow {

using engine::Random;
using engine::Vec2;

namespace {

// After the end of a shake, this share of the picture's offset is left after each physics step.
constexpr float RestPerStep = 0.7f;

}

void CameraShake::Start(float duration, float amplitude) {
    *this = {};
    _duration = duration;
    _amplitude = amplitude;
}

void CameraShake::Start(const CurvesForCameraShake& curves) {
    Start(curves.duration, curves.amplitude);
    _x = curves.xAnimationCurve;
    _y = curves.yAnimationCurve;
}

Vec2 CameraShake::Advance(float seconds) {
    _time += seconds;
    if (_time > _duration)
        return _offset = _offset * RestPerStep;
    if (_x.IsEmpty() && _y.IsEmpty())
        return _offset += Vec2{Random::Range(-1.0f, 1.0f), Random::Range(-1.0f, 1.0f)} * _amplitude;
    const float share = _time / _duration;
    return _offset = Vec2{_x.At(share), _y.At(share)} * _amplitude;
}

}
