/*
 * Holds the settings of a tween that resizes one rectangle between two fixed sizes after an
 * optional wait.
 */
#pragma once

#include "engine/ui/Rectangle.h"
#include "foundation/windows/animations/SingleTweenAnimation.h"

namespace GameFlow::GUI::Canvas::Animations {

/// Changes the width and height of a Rectangle.
class UiSizeDeltaScaleAnimation : public Base::SingleTweenAnimation {
    FIELDS(UiSizeDeltaScaleAnimation, SingleTweenAnimation, targetTransform, startSize, targetSize, delay)

public:
    Ref<Rectangle> targetTransform;
    // Also the size during the delay, because AnimationTween applies it before it returns the
    // tween.
    Vec2 startSize;
    Vec2 targetSize;
    float delay = 0;  ///< Seconds.

protected:
    std::optional<PropertyTween> AnimationTween() override;
};

}

namespace GameFlow {
using GUI::Canvas::Animations::UiSizeDeltaScaleAnimation;
}
