#pragma once

#include "battle/camera/CameraShakeType.h"
#include "engine/animation/Curve.h"

namespace GameFlow {

/// How the battle camera shakes: its way to the side and up during the shake, in shares of the amplitude.
struct CurvesForCameraShake {
    FIELDS(CurvesForCameraShake, void, type, x, y, amplitude, duration)

    CameraShakeType type = CameraShakeType::Default;
    std::vector<engine::Curve::Point> x;
    std::vector<engine::Curve::Point> y;
    float amplitude = 0;
    float duration = 0;  ///< Seconds.
};

}
