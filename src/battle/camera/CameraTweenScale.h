#pragma once

#include "battle/camera/CameraTweener.h"

namespace GameFlow {

/// Lets the battle camera see more or less.
class CameraTweenScale : public CameraTweener {
    FIELDS(CameraTweenScale, CameraTweener, beginScale, endScale)

public:
    float beginScale = 0;
    float endScale = 1;

    /// From what it sees now.
    static CameraTweenScale& SetScale(SceneObject& camera, float scale, float duration);

protected:
    void TweenUpdateRuntime(float factor, bool isFinished) override;
};

}
