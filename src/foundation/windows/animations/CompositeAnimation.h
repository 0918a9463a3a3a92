#pragma once

#include "foundation/windows/animations/SingleTweenAnimation.h"

namespace GameFlow::GUI::Canvas::Animations {

/// Plays several animations at once, like those of a popup that comes in.
class CompositeAnimation : public Base::AnimationBase {
    FIELDS(CompositeAnimation, AnimationBase, animations)

public:
    std::vector<Ref<Base::SingleTweenAnimation>> animations;  ///< Unless set, all below its object.

    /// The longest of them is over. Not raised if it was stopped.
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
