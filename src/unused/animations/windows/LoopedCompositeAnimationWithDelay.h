#pragma once

#include "foundation/windows/animations/LoopedAnimation.h"
#include "foundation/windows/animations/SingleTweenAnimation.h"

namespace GameFlow::GUI::Canvas::Animations {

/// Plays several animations at the same time, again and again. They are repeated after the delay, or when the
/// longest animation has ended if that is later.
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
