#include "unused/animations/windows/SequentialAnimation.h"

#include <algorithm>

namespace GameFlow::GUI::Canvas::Animations::Base {

COMPONENT(SequentialAnimation)

void SequentialAnimation::PlayAnimation() {
    StartSequence().SetThen([this] { SendCallback(); });
    float end = 0;
    for (const AnimationPart& part : parts) {
        const float start = isInsert ? part.delay : end + part.delay;
        for (const auto& animation : part.animations)
            if (const auto tween = animation->GetTween()) {
                Insert(start, *tween);
                end = std::max(end, start + tween->delay + tween->duration);
            } else if (animation == part.animations.front()) {
                break;  // If the first animation has no target, the whole part of the sequence is skipped.
            }
    }
}

}
