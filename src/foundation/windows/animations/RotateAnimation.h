#pragma once

#include "foundation/windows/animations/SingleTweenAnimation.h"

namespace GameFlow::GUI::Canvas::Animations {

/// Turns something from one angle to another, by the shortest way.
class RotateAnimation : public Base::SingleTweenAnimation {
    FIELDS(RotateAnimation, SingleTweenAnimation, targetTransform, targetRotate, startedRotate)

public:
    Ref<SceneObject> targetTransform;
    float targetRotate = 0;   ///< Degrees, counter-clockwise.
    float startedRotate = 0;  ///< Degrees.

protected:
    std::optional<PropertyTween> AnimationTween() override;
};

}

namespace GameFlow {
using GUI::Canvas::Animations::RotateAnimation;
}
