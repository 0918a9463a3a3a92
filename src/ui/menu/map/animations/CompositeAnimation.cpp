/*
 * Joins the tweens of several animations into one timeline, each inserted at the delay of its
 * part. The animations only supply their tween and easing here and do not play themselves, so the
 * timeline can repeat them as a whole. The two jump methods stop playback first and then let each
 * animation set its own state.
 */
#include "ui/menu/map/animations/CompositeAnimation.h"

#include "engine/core/Log.h"

#include <algorithm>
#include <ranges>

namespace Template::Scripts::Core::Infrastructure::Animations::Base {

COMPONENT(CompositeAnimation)

float CompositeAnimation::GetAnimationLenght() {
    if (parts.empty() || _animationLenght > 0)
        return _animationLenght;
    // If the last part has a delay of 0.5 and animations of 0.3 and 0.4 seconds, the result is
    // 0.9.
    for (const auto& animation : parts.back().animations)
        _animationLenght = std::max(_animationLenght, animation->length);
    return _animationLenght += parts.back().delay;
}

void CompositeAnimation::SetAnimationLenght(float) const {
    engine::Log::Info("Cant set lenght to " + std::string(GetType().GetName()));
}

// In reverse order: if several animations change the same target, the first one sets the start state.
void CompositeAnimation::PlayStartAnimationImmediately() {
    Stop();
    for (const AnimationPart& part : parts | std::views::reverse)
        for (const auto& animation : part.animations | std::views::reverse)
            animation->PlayStartAnimationImmediately();
}

void CompositeAnimation::PlayFinishAnimationImmediately() {
    Stop();
    // In list order, so that the last of several animations of the same target sets the final
    // state.
    for (const AnimationPart& part : parts)
        for (const auto& animation : part.animations)
            animation->PlayFinishAnimationImmediately();
}

void CompositeAnimation::PlayAnimation() {
    engine::TweenTimeline& sequence = StartSequence();
    for (const AnimationPart& part : parts)
        for (const auto& animation : part.animations)
            if (const auto tween = animation->GetTween()) {
                const auto easing = animation->GetEasing();
                Insert(part.delay, *tween, &easing);
            }
    if (looped)
        sequence.SetRounds(engine::TweenTimeline::Forever, false);
}

}
