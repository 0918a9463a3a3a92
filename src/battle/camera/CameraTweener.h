#pragma once

#include "foundation/tweens/Tweener.h"

namespace GameFlow {

class CameraController;

/// A movement of the battle camera. It moves in steps of the match, but in real time: when a match runs
/// faster, the camera doesn't.
class CameraTweener : public Tweener {
    FIELDS(CameraTweener, Tweener)

public:
    CameraTweener() { movesInSteps = true; }

    /// Without a curve the movement starts and ends slowly.
    void SetCurve(std::optional<Curve> curve);

protected:
    CameraController& GetCameraController() const;
};

}
