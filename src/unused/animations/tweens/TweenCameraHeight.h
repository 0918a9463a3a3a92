#pragma once

#include "foundation/tweens/Tweener.h"

namespace GameFlow {

/// Changes the share of the screen's height that a camera fills. Below 1, bars stay free above and below.
class TweenCameraHeight : public Tweener {
    FIELDS(TweenCameraHeight, Tweener, beginHeight, endHeight)

public:
    float beginHeight = 1;
    float endHeight = 1;

protected:
    void TweenUpdateRuntime(float factor, bool isFinished) override;
};

}
