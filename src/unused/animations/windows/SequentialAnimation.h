#pragma once

#include "foundation/windows/animations/SingleTweenAnimation.h"

namespace GameFlow::GUI::Canvas::Animations::Base {

/// One part of a SequentialAnimation: animations that start at the same time.
struct AnimationPart {
    FIELDS(AnimationPart, void, delay, animations)

    float delay = 0;  ///< Seconds.
    std::vector<Ref<SingleTweenAnimation>> animations;
};

/// Plays its parts one after another. The delay of a part counts from the end of the part before. If isInsert
/// is true, all delays count from the start instead.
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
