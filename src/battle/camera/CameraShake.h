#pragma once

#include "battle/camera/CurvesForCameraShake.h"

#include <vector>

namespace GameFlow {

/// Shakes the picture of the battle camera, but doesn't change the camera's position.
class CameraShake {
public:
    /// Starts a random shake. In each physics step the picture moves by up to the amplitude.
    void Start(float duration, float amplitude);

    /// Starts a shake along curves that a designer has drawn.
    void Start(const CurvesForCameraShake& curves);

    /// Continues the shake by some seconds, and returns the offset of the picture.
    engine::Vec2 Advance(float seconds);

private:
    float _time = 0;
    float _duration = 0;
    float _amplitude = 0;
    /// The drawn curves of the shake, to the side and up. If both are empty, the camera shakes at random.
    engine::Curve _x;
    engine::Curve _y;
    engine::Vec2 _offset;
};

}
