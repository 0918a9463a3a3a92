#pragma once

#include "battle/camera/CameraTweener.h"

namespace GameFlow {

/// Moves the battle camera within the bounds of the ground.
class CameraTweenPosition : public CameraTweener {
    FIELDS(CameraTweenPosition, CameraTweener, beginPosition, endPosition)

public:
    Vec2 beginPosition;
    Vec2 endPosition = {1, 1};

    /// Starts to move the camera from its current position to another one.
    static CameraTweenPosition& SetPosition(SceneObject& camera, Vec2 position, float duration);

protected:
    void TweenUpdateRuntime(float factor, bool isFinished) override;
};

}
