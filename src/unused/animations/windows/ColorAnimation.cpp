/*
 * Puts the start colour on the drawing at once, then returns a tween towards the end colour.
 */
#include "unused/animations/windows/ColorAnimation.h"

#include "engine/core/Mix.h"

namespace GameFlow::GUI::Canvas::Animations {

COMPONENT(ColorAnimation)

std::optional<PropertyTween> ColorAnimation::AnimationTween() {
    target->color = startColor;
    // Both colours are copied here, so later changes to the fields don't reach a tween that
    // already exists.
    const auto apply = [drawable = target.Get(), from = startColor, to = endColor](float share) {
        drawable->color = Mix(from, to, share);
    };
    return PropertyTween{target, lenght, apply};
}

}
