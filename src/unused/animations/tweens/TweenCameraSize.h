#pragma once

#include "foundation/tweens/Tweener.h"

namespace engine {
class Camera;
}

namespace GameFlow {

/// Changes how much of the world a camera shows. The size is half the visible height, in units.
class TweenCameraSize : public Tweener {
    FIELDS(TweenCameraSize, Tweener, beginSize, endSize)

public:
    // Must be above 0.
    float beginSize = 540;
    float endSize = 540;

    static void SetSize(Camera& camera, float size);

protected:
    void TweenUpdateRuntime(float factor, bool isFinished) override;
};

}
