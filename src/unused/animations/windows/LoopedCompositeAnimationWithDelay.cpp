/*
 * Builds one endless timeline from the tweens of several animations, each with the curve for its
 * own type; animations without a tween are left out.
 */
#include "unused/animations/windows/LoopedCompositeAnimationWithDelay.h"

namespace GameFlow::GUI::Canvas::Animations {

COMPONENT(LoopedCompositeAnimationWithDelay)

void LoopedCompositeAnimationWithDelay::PlayAnimation() {
    TweenTimeline& sequence = StartSequence();
    // Doesn't hold the tweens back, as they are inserted at 0. It only sets the least length of a
    // round: a delay of 2 seconds and a tween of 0.5 leave 1.5 seconds of rest.
    sequence.Wait(delay);
    for (const auto& animation : animations)
        if (const auto tween = animation->GetTween())
            Insert(0, *tween, &UiSettings::Instance().GetAnimationCurveByType(animation->type));
    sequence.SetRounds(TweenTimeline::Forever, false);
}

}
