#pragma once

#include "foundation/windows/animations/LoopedAnimation.h"
#include "foundation/windows/animations/SingleTweenAnimation.h"

namespace GameFlow::GUI::Canvas::Animations {

/// Begins anew whenever its delay is over, or its longest animation if that takes longer.
class LoopedCompositeAnimationWithDelay : public LoopedAnimation {
    FIELDS(LoopedCompositeAnimationWithDelay, LoopedAnimation, animations)

public:
    std::vector<Ref<Base::SingleTweenAnimation>> animations;

protected:
    void PlayAnimation() override;
};

}

namespace GameFlow {
using GUI::Canvas::Animations::LoopedCompositeAnimationWithDelay;
}
