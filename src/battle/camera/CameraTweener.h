#pragma once

#include "foundation/tweens/Tweener.h"

namespace GameFlow {

class CameraController;

/// A movement of the battle camera. The camera moves in physics steps, but doesn't get faster when the match
/// runs faster.
class CameraTweener : public Tweener {
    FIELDS(CameraTweener, Tweener)

public:
    CameraTweener() { movesInSteps = true; }

    /// Sets how the movement speeds up and slows down. Without a curve it starts and ends slowly.
    void SetCurve(std::optional<Curve> curve);

protected:
    CameraController& GetCameraController() const;
};

}
