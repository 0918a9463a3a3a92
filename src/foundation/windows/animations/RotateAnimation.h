#pragma once

#include "foundation/windows/animations/SingleTweenAnimation.h"

namespace GameFlow::GUI::Canvas::Animations {

/// Rotates an object from one angle to another, in the direction of the shorter way.
class RotateAnimation : public Base::SingleTweenAnimation {
    FIELDS(RotateAnimation, SingleTweenAnimation, targetTransform, targetRotate, startedRotate)

public:
    Ref<SceneObject> targetTransform;
    float targetRotate = 0;   ///< The angle at the end, in degrees, counter-clockwise.
    float startedRotate = 0;  ///< The angle at the start, in degrees.

protected:
    std::optional<PropertyTween> AnimationTween() override;
};

}

namespace GameFlow {
using GUI::Canvas::Animations::RotateAnimation;
}
