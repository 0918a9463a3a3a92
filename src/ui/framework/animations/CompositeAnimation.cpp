/*
 * Plays several animations as one, all starting at time 0, each with the curve of its own type.
 */
#include "ui/framework/animations/CompositeAnimation.h"

namespace GameFlow::GUI::Canvas::Animations {

COMPONENT(CompositeAnimation)

void CompositeAnimation::OnCreate() {
    // Children are collected only if no list was set.
    if (animations.empty())
        for (Base::SingleTweenAnimation* animation :
             GetOwner().FindAllInChildren<Base::SingleTweenAnimation>())
            animations.emplace_back(animation);
}

void CompositeAnimation::PlayAnimation() {
    StartSequence().SetThen([this] { onCompleteCallback(); });
    // An animation that gives no tween is left out.
    for (const auto& animation : animations)
        if (const auto tween = animation->AnimationTween())
            Insert(0, *tween, &UiSettings::Instance().GetAnimationCurveByType(animation->type));
}

}
