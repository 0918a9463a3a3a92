#pragma once

#include "foundation/windows/animations/LoopedAnimation.h"
#include "foundation/windows/animations/SingleTweenAnimation.h"

namespace GameFlow::GUI::Canvas::Animations {

/// Plays several animations at the same time, again and again. A round lasts as long as the delay, or as the
/// longest animation if that is longer.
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
