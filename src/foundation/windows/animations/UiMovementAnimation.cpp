/*
 * Slides a rectangle by its layout offset to targetPosition. Both ends are copied into the tween,
 * so changing the fields later doesn't affect a tween that is already made.
 */
#include "foundation/windows/animations/UiMovementAnimation.h"

#include "engine/core/Mix.h"

namespace GameFlow::GUI::Canvas::Animations {

COMPONENT(UiMovementAnimation)

void UiMovementAnimation::SetBeginStateImmediately() {
    targetTransform->SetOffset(startedPosition);
}

std::optional<PropertyTween> UiMovementAnimation::AnimationTween() {
    if (!startAtCurrentPosition)
        SetBeginStateImmediately();
    // The offset is read after the possible reset above, so it is startedPosition unless
    // startAtCurrentPosition is set.
    const auto apply = [rectangle = targetTransform.Get(), from = targetTransform->GetOffset(),
                        to = targetPosition](float share) { rectangle->SetOffset(Mix(from, to, share)); };
    return PropertyTween{targetTransform, lenght, apply};
}

}
