#pragma once

#include "foundation/tweens/Tweener.h"

namespace GameFlow {

/// Moves the pattern of the ColorQuad on the same object; see ColorQuad::SetOffset.
class TweenTextureOffset : public Tweener {
    FIELDS(TweenTextureOffset, Tweener, beginOffset, endOffset)

public:
    Vec2 beginOffset;
    Vec2 endOffset;

protected:
    void TweenUpdateRuntime(float factor, bool isFinished) override;
};

}
