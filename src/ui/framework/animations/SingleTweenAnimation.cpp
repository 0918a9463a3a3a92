/*
 * Plays the tween from AnimationTween in real time; if there is none, no sequence is started.
 */
#include "ui/framework/animations/SingleTweenAnimation.h"

namespace GameFlow::GUI::Canvas::Animations::Base {

COMPONENT(SingleTweenAnimation)

void SingleTweenAnimation::PlayAnimation() {
    if (const auto tween = AnimationTween()) {
        StartSequence(true);
        Insert(0, *tween, &UiSettings::Instance().GetAnimationCurveByType(type));
    }
}

}
