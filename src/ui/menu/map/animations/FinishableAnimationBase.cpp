/*
 * Plays one tween from time 0 in a sequence of its own. The easing is handed over separately from
 * the tween, which lets CompositeAnimation insert the same pair into its timeline.
 */
#include "ui/menu/map/animations/FinishableAnimationBase.h"

namespace Template::Scripts::Core::Infrastructure::Animations::Base {

COMPONENT(FinishableAnimationBase)

void FinishableAnimationBase::PlayAnimation() {
    if (const auto tween = GetTween()) {
        StartSequence(true);
        const auto easing = GetEasing();
        Insert(0, *tween, &easing);
    }
}

GameFlow::AnimationTypeCurvePair FinishableAnimationBase::GetEasing() const {
    GameFlow::AnimationTypeCurvePair easing;
    easing.animationEase = ease;
    return easing;
}

}
