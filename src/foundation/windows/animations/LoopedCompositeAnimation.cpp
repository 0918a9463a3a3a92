/*
 * Builds one timeline from the tweens of the parts, each inserted at its own delay with the curve
 * of its type, and repeats it unless single is set.
 */
#include "foundation/windows/animations/LoopedCompositeAnimation.h"

namespace GameFlow::GUI::Canvas::Animations {

COMPONENT(LoopedCompositeAnimation)

void LoopedCompositeAnimation::PlayAnimation() {
    TweenTimeline& sequence = StartSequence();
    // A part whose target is missing gives no tween and is left out; the others still play.
    for (const AnimationPart& part : animations)
        if (const auto tween = part.animation->GetTween())
            Insert(part.delay, *tween, &UiSettings::Instance().GetAnimationCurveByType(part.animation->type));
    sequence.Wait(delay);
    if (!single)
        sequence.SetRounds(TweenTimeline::Forever, false);
}

}
