/*
 * Builds a turning tween from the current rotation to targetRotate.
 */
#include "unused/animations/windows/AdvancedRotationAnimation.h"

#include "foundation/windows/animations/Turning.h"

namespace GameFlow::GUI::Canvas::Animations {

COMPONENT(AdvancedRotationAnimation)

std::optional<PropertyTween> AdvancedRotationAnimation::AnimationTween() {
    // Not reduced to a single turn: from 30 to 750 the way is 720 degrees, two full turns.
    const float way = targetRotate - targetTransform->transform.GetRotation();
    return MakeTurning(*targetTransform, way, lenght, loopType);
}

}
