#pragma once

#include "foundation/windows/animations/LoopedAnimation.h"
#include "foundation/windows/animations/SingleTweenAnimation.h"

namespace GameFlow::GUI::Canvas::Animations {

/// Repeats several animations together: after the delay, or after the longest animation if that is later.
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
