/*
 * Turns an object a little in each frame, in proportion to the frame's time, so the speed doesn't
 * depend on the frame rate.
 */
#include "unused/animations/states/RotationAnimation.h"

namespace Template::Scripts::Core::Infrastructure::Animations::Rotation {

COMPONENT(RotationAnimation)

void RotationAnimation::OnFrame() {
    if (!targetTransform)
        return;
    engine::Transform& transform = targetTransform->transform;
    // With direction -1 and rotationSpeed 90, a frame of 0.02 seconds adds -1.8 degrees.
    transform.SetRotation(transform.GetRotation() + direction * rotationSpeed * engine::Time::Delta());
}

}
