#pragma once

#include "battle/camera/CameraState.h"
#include "engine/core/Ref.h"
#include "engine/core/Vec3.h"

#include <vector>

namespace GameFlow {

class Tank;

/// A request to the battle camera: to go to a position, or to where it sees some tanks.
struct CameraInfo {
    float Duration = 0;
    engine::Vec3 Position = {};
    float NewScale = 0;  ///< SetPositionScale and SetPositionTank ignore a request whose scale is 0.
    CameraTweenType CameraTweenPositionType = CameraTweenType::Default;
    CameraTweenType CameraTweenScaleType = CameraTweenType::Default;
    CameraState InputCameraState = CameraState::TweenPosition;
    float ChangeStateDelay = 0;         ///< Seconds between the movement and the return to the earlier state.
    bool MustChangeStateAfter = false;  ///< If true, the camera returns to its earlier state afterwards.
    float OffsetY = 0;                  ///< Distance above Position, in screen heights.
    std::vector<engine::Ref<Tank>> Tanks = {};
};

}
