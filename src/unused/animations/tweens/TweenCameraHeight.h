#pragma once

#include "foundation/tweens/Tweener.h"

namespace GameFlow {

/// Changes the height of a camera's picture. A picture lower than the screen is a band in the middle.
class TweenCameraHeight : public Tweener {
    FIELDS(TweenCameraHeight, Tweener, beginHeight, endHeight)

public:
    // Heights of the picture at the beginning and at the end, as shares of the screen's height.
    float beginHeight = 1;
    float endHeight = 1;

protected:
    void TweenUpdateRuntime(float factor, bool isFinished) override;
};

}
