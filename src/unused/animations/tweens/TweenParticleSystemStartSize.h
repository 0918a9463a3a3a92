#pragma once

#include "foundation/tweens/Tweener.h"

namespace GameFlow {

/// Changes the size of the new particles of a ParticleEffect.
class TweenParticleSystemStartSize : public Tweener {
    FIELDS(TweenParticleSystemStartSize, Tweener, beginSize, endSize)

public:
    float beginSize = 0;
    float endSize = 0;

protected:
    void TweenUpdateRuntime(float factor, bool isFinished) override;
};

}
