/*
 * Plays the animation's own tween alone, from time 0 and with the curve of its type. Without a
 * tween it starts no sequence.
 */
#include "foundation/windows/animations/SingleTweenAnimation.h"

namespace GameFlow::GUI::Canvas::Animations::Base {

COMPONENT(SingleTweenAnimation)

void SingleTweenAnimation::PlayAnimation() {
    if (const auto tween = GetTween()) {
        StartSequence(true);
        Insert(0, *tween, &UiSettings::Instance().GetAnimationCurveByType(type));
    }
}

}
