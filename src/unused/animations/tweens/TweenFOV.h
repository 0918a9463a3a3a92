#pragma once

#include "foundation/tweens/Tweener.h"

namespace GameFlow {

/// Changes the field of view of a camera. With 60 degrees, the camera shows a height of 1080 units.
class TweenFOV : public Tweener {
    FIELDS(TweenFOV, Tweener, beginFOV, endFOV)

public:
    // The angle between the lower and the upper edge of the picture, in degrees.
    float beginFOV = 60;
    float endFOV = 60;

    Event<> OnFovUpdate;  ///< Raised in each frame, before the field of view changes.

    void OnFrame() override;

protected:
    void TweenUpdateRuntime(float factor, bool isFinished) override;
};

}
