#pragma once

#include "battle/camera/CameraTweener.h"

namespace GameFlow {

/// Changes the scale of the battle camera, so that it shows more or less.
class CameraTweenScale : public CameraTweener {
    FIELDS(CameraTweenScale, CameraTweener, beginScale, endScale)

public:
    float beginScale = 0;
    float endScale = 1;

    /// Starts to change the camera's scale from its current value to another one.
    static CameraTweenScale& SetScale(SceneObject& camera, float scale, float duration);

protected:
    void TweenUpdateRuntime(float factor, bool isFinished) override;
};

}
