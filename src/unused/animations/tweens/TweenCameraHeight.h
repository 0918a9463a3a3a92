#pragma once

#include "foundation/tweens/Tweener.h"

namespace GameFlow {

/// Changes the share of the screen's height that a camera fills. If it is less than 1, bars stay free above
/// and below.
class TweenCameraHeight : public Tweener {
    FIELDS(TweenCameraHeight, Tweener, beginHeight, endHeight)

public:
    // The share of the screen's height that the camera's picture fills, at the beginning and at the end of
    // the tween.
    float beginHeight = 1;
    float endHeight = 1;

protected:
    void TweenUpdateRuntime(float factor, bool isFinished) override;
};

}
