#pragma once

#include "battle/camera/CameraShakeType.h"
#include "engine/animation/Curve.h"

namespace GameFlow {

/// How the battle camera shakes: its way to the side and up during the shake, in shares of the amplitude.
struct CurvesForCameraShake {
    FIELDS(CurvesForCameraShake, void, CameraShakeType, xAnimationCurve, yAnimationCurve, amplitude, duration)

    GameFlow::CameraShakeType CameraShakeType = GameFlow::CameraShakeType::Default;
    engine::Curve xAnimationCurve;
    engine::Curve yAnimationCurve;
    float amplitude = 0;
    float duration = 0;  ///< Seconds.
};

}
