/*
 * Makes a turning tween from two of its fields, or none without a target.
 */
#include "unused/animations/windows/RotationAnimation.h"

#include "foundation/windows/animations/Turning.h"

namespace GameFlow::GUI::Canvas::Animations {

COMPONENT(RotationAnimation)

std::optional<PropertyTween> RotationAnimation::AnimationTween() {
    if (!targetTransform)
        return {};
    // Here rotationAxis is passed as the way to turn and speed as the duration, so a higher speed
    // turns more slowly.
    return MakeTurning(*targetTransform, rotationAxis, speed);
}

}
