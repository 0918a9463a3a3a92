#pragma once

#include "foundation/tweens/Tweener.h"

namespace GameFlow {

/// Lets the effect of its object have larger or smaller particles from now on.
class TweenParticleSystemStartSize : public Tweener {
    FIELDS(TweenParticleSystemStartSize, Tweener, beginSize, endSize)

public:
    float beginSize = 0;
    float endSize = 0;

protected:
    void TweenUpdateRuntime(float factor, bool isFinished) override;
};

}
