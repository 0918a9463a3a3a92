#pragma once

#include "battle/camera/CurvesForCameraShake.h"

#include <vector>

namespace GameFlow {

/// One shake of the battle camera. It lies on top of wherever the camera looks, and leaves nothing behind.
class CameraShake {
public:
    /// Trembles at random for some time, up to so much farther in each step.
    void Start(float duration, float amplitude);

    /// Shakes the way it was drawn.
    void Start(const CurvesForCameraShake& curves);

    /// How far it has moved the picture after this step.
    engine::Vec2 Advance(float seconds);

private:
    float _time = 0;
    float _duration = 0;
    float _amplitude = 0;
    engine::Curve _x;  // Without these it trembles.
    engine::Curve _y;
    engine::Vec2 _offset;
};

}
