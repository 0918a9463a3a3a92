/*
 * Supplies the tween that turns the target around an axis, or none if there is no target.
 */
#include "ui/framework/animations/RotationAnimation.h"

#include "ui/framework/animations/Turning.h"

namespace GameFlow::GUI::Canvas::Animations {

COMPONENT(RotationAnimation)

std::optional<PropertyTween> RotationAnimation::AnimationTween() {
    if (!targetTransform)
        return {};
    return MakeTurning(*targetTransform, rotationAxis, speed);
}

}
