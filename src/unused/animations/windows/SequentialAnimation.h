#pragma once

#include "foundation/windows/animations/SingleTweenAnimation.h"

namespace GameFlow::GUI::Canvas::Animations::Base {

/// Some animations that start together.
struct AnimationPart {
    FIELDS(AnimationPart, void, delay, animations)

    float delay = 0;  ///< Seconds.
    std::vector<Ref<SingleTweenAnimation>> animations;
};

/// Plays parts one after another. Each waits for its delay first; with isInsert the delays count from the
/// start of the whole instead.
class SequentialAnimation : public AnimationBase {
    FIELDS(SequentialAnimation, AnimationBase, parts, isInsert)

public:
    std::vector<AnimationPart> parts;
    bool isInsert = false;
    Event<> onCompleteCallback;
    void SendCallback() { onCompleteCallback(); }

protected:
    void PlayAnimation() override;
};

}

namespace GameFlow {
using GUI::Canvas::Animations::Base::SequentialAnimation;
}
