/*
 * Fades a drawing between two fixed colours with one tween; the colour that the drawing had before
 * isn't used.
 */
#pragma once

#include "foundation/windows/animations/SingleTweenAnimation.h"

namespace GameFlow::GUI::Canvas::Animations {

class ColorAnimation : public Base::SingleTweenAnimation {
    FIELDS(ColorAnimation, SingleTweenAnimation, target, startColor, endColor)

public:
    /* Has to be set before AnimationTween runs, which writes the start colour to it at once. */
    Ref<Drawable> target;
    Color startColor;
    Color endColor;

protected:
    std::optional<PropertyTween> AnimationTween() override;
};

}

namespace GameFlow {
using GUI::Canvas::Animations::ColorAnimation;
}
