#pragma once

#include "battle/camera/CameraState.h"
#include "engine/animation/Curve.h"

namespace GameFlow {

/// How the battle camera speeds up and slows down on one kind of way.
struct CurvesForCameraTweens {
    FIELDS(CurvesForCameraTweens, void, type, curve)

    CameraTweenType type = CameraTweenType::Default;
    std::vector<engine::Curve::Point> curve;
};

}
