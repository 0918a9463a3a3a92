#pragma once

#include "battle/camera/CameraState.h"
#include "engine/core/Ref.h"
#include "engine/core/Vec3.h"

#include <vector>

namespace GameFlow {

class Tank;

/// Asks the battle camera to go somewhere: to a place, or to where it sees some tanks.
struct CameraInfo {
    float Duration = 0;
    engine::Vec3 Position = {};
    float NewScale = 0;  ///< 0 keeps the scale.
    CameraTweenType CameraTweenPositionType = CameraTweenType::Default;
    CameraTweenType CameraTweenScaleType = CameraTweenType::Default;
    CameraState InputCameraState = CameraState::TweenPosition;
    float ChangeStateDelay = 0;
    bool MustChangeStateAfter = false;  ///< Back to what it did before.
    float OffsetY = 0;                  ///< In screen heights.
    std::vector<engine::Ref<Tank>> Tanks = {};
};

}
