#pragma once

#include "foundation/tweens/Tweener.h"

namespace engine {
class Camera;
}

namespace GameFlow {

/// Lets the camera of its object see more or less. A size is half the height that is seen.
class TweenCameraSize : public Tweener {
    FIELDS(TweenCameraSize, Tweener, beginSize, endSize)

public:
    // More than 0.
    float beginSize = 540;
    float endSize = 540;

    static void SetSize(Camera& camera, float size);

protected:
    void TweenUpdateRuntime(float factor, bool isFinished) override;
};

}
