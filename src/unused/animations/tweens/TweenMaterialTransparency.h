#pragma once

#include "foundation/tweens/Tweener.h"

namespace GameFlow {

/// Fades a picture or text on the same object, without changing its colour.
class TweenMaterialTransparency : public Tweener {
    FIELDS(TweenMaterialTransparency, Tweener, beginTransparency, endTransparency)

public:
    // Alpha at the beginning and at the end: 0 is invisible, 1 opaque.
    float beginTransparency = 0;
    float endTransparency = 1;

protected:
    void TweenUpdateRuntime(float factor, bool isFinished) override;
};

}
