/*
 * Replaces one step of the base class, the making of the tween, and inherits the rest.
 */
#pragma once

#include "foundation/windows/animations/FromToScaleAnimation.h"

namespace GameFlow::GUI::Canvas::Animations::Scale {

/// A FromToScaleAnimation that repeats.
class AdvancedScaleAnimation : public FromToScaleAnimation {
    FIELDS(AdvancedScaleAnimation, FromToScaleAnimation)

protected:
    // Passes size and duration on unchanged; only the repeat flag of the result is set here.
    std::optional<PropertyTween> ScaleTween(float size, float duration) override;
};

}

namespace GameFlow {
using GUI::Canvas::Animations::Scale::AdvancedScaleAnimation;
}
