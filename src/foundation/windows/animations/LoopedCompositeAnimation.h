#pragma once

#include "foundation/windows/animations/LoopedAnimation.h"
#include "foundation/windows/animations/SingleTweenAnimation.h"

namespace GameFlow::GUI::Canvas::Animations {

/// One of the animations in a LoopedCompositeAnimation.
struct AnimationPart {
    FIELDS(AnimationPart, void, animation, delay)

    Ref<Base::SingleTweenAnimation> animation;
    float delay = 0;  ///< Seconds from the start of each repetition to the start of this animation.
};

/// Plays several animations together, again and again, with a pause in between.
class LoopedCompositeAnimation : public LoopedAnimation {
    FIELDS(LoopedCompositeAnimation, LoopedAnimation, animations, single)

public:
    std::vector<AnimationPart> animations;
    bool single = false;  ///< If true, plays the animations only once.

protected:
    void PlayAnimation() override;
};

}

namespace GameFlow {
using GUI::Canvas::Animations::LoopedCompositeAnimation;
}
