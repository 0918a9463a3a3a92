#pragma once

#include "foundation/tweens/Tweener.h"

namespace GameFlow {

class CameraController;

/// Leads the battle camera from one value to another, step by step and in real time: a match that runs faster
/// does not hurry the camera.
class CameraTweener : public Tweener {
    FIELDS(CameraTweener, Tweener)

public:
    CameraTweener() { movesInSteps = true; }

    /// Without a curve it starts and ends softly.
    void SetCurve(std::optional<Curve> curve);

protected:
    CameraController& GetCameraController() const;
};

}
