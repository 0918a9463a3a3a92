/*
 * Sets the rectangle to its start size as soon as the tween is requested, then blends it towards
 * the target size while the tween runs.
 */
#include "unused/animations/windows/UiSizeDeltaScaleAnimation.h"

#include "engine/core/Mix.h"

namespace GameFlow::GUI::Canvas::Animations {

COMPONENT(UiSizeDeltaScaleAnimation)

std::optional<PropertyTween> UiSizeDeltaScaleAnimation::AnimationTween() {
    targetTransform->SetSize(startSize);
    const auto apply = [rectangle = targetTransform.Get(), from = startSize, to = targetSize](float share) {
        rectangle->SetSize(Mix(from, to, share));
    };
    return PropertyTween{targetTransform, lenght, apply, delay};
}

}
