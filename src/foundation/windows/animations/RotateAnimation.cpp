/*
 * Puts the target at the start angle as soon as the tween is made, then turns it the shorter way
 * to the target angle.
 */
#include "foundation/windows/animations/RotateAnimation.h"

#include <cmath>

namespace GameFlow::GUI::Canvas::Animations {

COMPONENT(RotateAnimation)

std::optional<PropertyTween> RotateAnimation::AnimationTween() {
    if (!targetTransform)
        return {};
    Transform& transform = targetTransform->transform;
    transform.SetRotation(startedRotate);
    // The remainder lies between -180 and 180. From 350 to 10 degrees it is 20 instead of -340, so
    // the turn ends at 370, which looks the same as 10.
    const auto apply = [&transform, from = startedRotate,
                        way = std::remainder(targetRotate - startedRotate, 360.0f)](float share) {
        transform.SetRotation(from + way * share);
    };
    return PropertyTween{targetTransform, lenght, apply};
}

}
