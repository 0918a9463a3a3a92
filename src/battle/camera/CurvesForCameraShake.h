#pragma once

#include "battle/camera/CameraShakeType.h"
#include "engine/animation/Curve.h"

namespace GameFlow {

/// A kind of shake of the battle camera: the movement to the side and up, as shares of the amplitude.
struct CurvesForCameraShake {
    FIELDS(CurvesForCameraShake, void, CameraShakeType, xAnimationCurve, yAnimationCurve, amplitude, duration)

    GameFlow::CameraShakeType CameraShakeType = GameFlow::CameraShakeType::Default;
    engine::Curve xAnimationCurve;
    engine::Curve yAnimationCurve;
    float amplitude = 0;  ///< In units of the battle.
    float duration = 0;   ///< Seconds that the shake takes.
};

}
