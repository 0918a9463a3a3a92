#pragma once

#include "battle/camera/CameraState.h"
#include "engine/animation/Curve.h"

namespace GameFlow {

/// How the battle camera speeds up and slows down during one kind of movement.
struct CurvesForCameraTweens {
    FIELDS(CurvesForCameraTweens, void, CameraTweenType, AnimationCurve)

    GameFlow::CameraTweenType CameraTweenType = GameFlow::CameraTweenType::Default;
    engine::Curve AnimationCurve;
};

}
