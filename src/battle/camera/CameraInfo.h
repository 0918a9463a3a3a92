#pragma once

#include "battle/camera/CameraState.h"
#include "engine/core/Ref.h"
#include "engine/core/Vec3.h"

#include <vector>

namespace GameFlow {

class Tank;

/// A request to the battle camera: to go to a position, or to where it sees some tanks.
struct CameraInfo {
    float Duration = 0;  ///< Seconds that the movement takes.
    engine::Vec3 Position = {};
    /// The new scale of the camera. SetPositionScale and SetPositionTank ignore requests with the scale 0.
    float NewScale = 0;
    CameraTweenType CameraTweenPositionType = CameraTweenType::Default;
    CameraTweenType CameraTweenScaleType = CameraTweenType::Default;
    CameraState InputCameraState = CameraState::TweenPosition;
    float ChangeStateDelay = 0;  ///< Seconds from the end of the movement until MustChangeStateAfter applies.
    bool MustChangeStateAfter = false;  ///< If true, the camera returns to its earlier state afterwards.
    float OffsetY = 0;  ///< Never set. The camera looks this many screen heights above Position.
    std::vector<engine::Ref<Tank>> Tanks = {};
};

}
