#pragma once

#include "foundation/windows/animations/SingleTweenAnimation.h"

namespace GameFlow::GUI::Canvas::Animations {

/// Rotates an object at a constant speed, again and again.
class RotationAnimation : public Base::SingleTweenAnimation {
    FIELDS(RotationAnimation, SingleTweenAnimation, targetTransform, rotationAxis, speed)

public:
    RotationAnimation() { type = AnimationType::Linear; }

    Ref<SceneObject> targetTransform;
    float rotationAxis = -360;  ///< Degrees of one repetition, counter-clockwise.
    float speed = 2;            ///< Seconds of one repetition.

protected:
    std::optional<PropertyTween> AnimationTween() override;
};

}

namespace GameFlow {
using GUI::Canvas::Animations::RotationAnimation;
}
