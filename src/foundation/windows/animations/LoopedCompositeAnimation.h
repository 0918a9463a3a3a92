#pragma once

#include "foundation/windows/animations/LoopedAnimation.h"
#include "foundation/windows/animations/SingleTweenAnimation.h"

namespace GameFlow::GUI::Canvas::Animations {

/// One animation of a loop.
struct AnimationPart {
    FIELDS(AnimationPart, void, animation, delay)

    Ref<Base::SingleTweenAnimation> animation;
    float delay = 0;  ///< Seconds from the start of a round.
};

/// Plays its parts, rests for a while and begins anew.
class LoopedCompositeAnimation : public LoopedAnimation {
    FIELDS(LoopedCompositeAnimation, LoopedAnimation, animations, single)

public:
    std::vector<AnimationPart> animations;
    bool single = false;  ///< One round only.

protected:
    void PlayAnimation() override;
};

}

namespace GameFlow {
using GUI::Canvas::Animations::LoopedCompositeAnimation;
}
