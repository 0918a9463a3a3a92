#pragma once

#include "foundation/tweens/Tweener.h"

namespace GameFlow {

/// Lets the picture of its camera become a band in the middle of the screen, or fill it again.
class TweenCameraHeight : public Tweener {
    FIELDS(TweenCameraHeight, Tweener, beginHeight, endHeight)

public:
    // Shares of the screen.
    float beginHeight = 1;
    float endHeight = 1;

protected:
    void TweenUpdateRuntime(float factor, bool isFinished) override;
};

}
