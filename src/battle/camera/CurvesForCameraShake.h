#pragma once

#include "battle/camera/CameraShakeType.h"
#include "engine/animation/Curve.h"

namespace GameFlow {

/// How the battle camera shakes: its way to the side and up during the shake, in shares of the amplitude.
struct CurvesForCameraShake {
    FIELDS(CurvesForCameraShake, void, CameraShakeType, xAnimationCurve, yAnimationCurve, amplitude, duration)

    GameFlow::CameraShakeType CameraShakeType = GameFlow::CameraShakeType::Default;
    std::vector<engine::Curve::Point> xAnimationCurve;
    std::vector<engine::Curve::Point> yAnimationCurve;
    float amplitude = 0;
    float duration = 0;  ///< Seconds.
};

}
