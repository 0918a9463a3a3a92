#pragma once

#include "foundation/windows/animations/SingleTweenAnimation.h"

namespace GameFlow::GUI::Canvas::Animations {

/// Plays several animations at the same time, such as those of a popup that opens.
class CompositeAnimation : public Base::AnimationBase {
    FIELDS(CompositeAnimation, AnimationBase, animations)

public:
    /// The animations to play. If empty, all animations of the same object and its active children.
    std::vector<Ref<Base::SingleTweenAnimation>> animations;

    /// Raised when the longest animation has ended, but not after Stop.
    Event<> onCompleteCallback;
    void SendCallback() { onCompleteCallback(); }

    void OnCreate() override;

protected:
    void PlayAnimation() override;
};

}

namespace GameFlow {
using GUI::Canvas::Animations::CompositeAnimation;
}
