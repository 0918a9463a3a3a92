#include "foundation/windows/animations/CompositeAnimation.h"

namespace GameFlow::GUI::Canvas::Animations {

COMPONENT(CompositeAnimation)

void CompositeAnimation::OnCreate() {
    if (animations.empty())
        for (Base::SingleTweenAnimation* animation :
             GetOwner().FindAllInChildren<Base::SingleTweenAnimation>())
            animations.emplace_back(animation);
}

// What opens while the game stands still moves all the same.
void CompositeAnimation::PlayAnimation() {
    StartSequence(Time::GetScale() == 0).SetThen([this] { SendCallback(); });
    for (const auto& animation : animations)
        if (const auto tween = animation->GetTween())
            Insert(0, *tween, &UiSettings::Instance().GetAnimationCurveByType(animation->type));
}

}
