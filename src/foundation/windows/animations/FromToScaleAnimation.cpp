/*
 * Puts the object at its start size when a tween is requested, then lets ScaleAnimation build the
 * tween to the end size.
 */
#include "foundation/windows/animations/FromToScaleAnimation.h"

namespace GameFlow::GUI::Canvas::Animations::Scale {

COMPONENT(FromToScaleAnimation)

void FromToScaleAnimation::SetBeginStateImmediately() {
    targetTransform->transform.SetScale({startScale, startScale, startScale});
}

void FromToScaleAnimation::SetEndStateImmediately() {
    targetTransform->transform.SetScale({targetSize, targetSize, targetSize});
}

std::optional<PropertyTween> FromToScaleAnimation::ScaleTween(float size, float duration) {
    // Applied before the tween runs, so the object already has its start size during a delay.
    SetBeginStateImmediately();
    return ScaleAnimation::ScaleTween(size, duration);
}

}
