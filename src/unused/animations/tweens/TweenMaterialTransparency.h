#pragma once

#include "foundation/tweens/Tweener.h"

namespace GameFlow {

/// Fades the picture or text of its object, without changing the colour.
class TweenMaterialTransparency : public Tweener {
    FIELDS(TweenMaterialTransparency, Tweener, beginTransparency, endTransparency)

public:
    // 0 is invisible, 1 opaque.
    float beginTransparency = 0;
    float endTransparency = 1;

protected:
    void TweenUpdateRuntime(float factor, bool isFinished) override;
};

}
