#pragma once

#include "foundation/tweens/Tweener.h"

namespace GameFlow {

/// Lets what its object shows fade, whatever colours it has.
class TweenMaterialTransparency : public Tweener {
    FIELDS(TweenMaterialTransparency, Tweener, beginTransparency, endTransparency)

public:
    // 1 is solid.
    float beginTransparency = 0;
    float endTransparency = 1;

protected:
    void TweenUpdateRuntime(float factor, bool isFinished) override;
};

}
