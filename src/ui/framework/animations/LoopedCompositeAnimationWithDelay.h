#pragma once

#include "ui/framework/animations/LoopedAnimation.h"
#include "ui/framework/animations/SingleTweenAnimation.h"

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
