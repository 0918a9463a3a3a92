#include "foundation/windows/animations/CompositeAnimation.h"

namespace GameFlow::GUI::Canvas::Animations {

COMPONENT(CompositeAnimation)

void CompositeAnimation::OnCreate() {
    if (animations.empty())
        for (Base::SingleTweenAnimation* animation :
             GetOwner().FindAllInChildren<Base::SingleTweenAnimation>())
            animations.emplace_back(animation);
}

// While the game is paused, the animations run in real time: popups must still open then.
void CompositeAnimation::PlayAnimation() {
    StartSequence(Time::GetScale() == 0).SetThen([this] { SendCallback(); });
    for (const auto& animation : animations)
        if (const auto tween = animation->GetTween())
            Insert(0, *tween, &UiSettings::Instance().GetAnimationCurveByType(animation->type));
}

}
