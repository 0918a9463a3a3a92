/*
 * Takes the tween that the base class makes and sets it to repeat.
 */
#include "unused/animations/windows/AdvancedScaleAnimation.h"

namespace GameFlow::GUI::Canvas::Animations::Scale {

COMPONENT(AdvancedScaleAnimation)

std::optional<PropertyTween> AdvancedScaleAnimation::ScaleTween(float size, float duration) {
    auto tween = FromToScaleAnimation::ScaleTween(size, duration);
    // Relies on the base class returning a tween, not an empty optional.
    tween->repeats = true;
    return tween;
}

}
