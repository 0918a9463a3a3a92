#pragma once

#include "foundation/windows/animations/SingleTweenAnimation.h"

namespace GameFlow::GUI::Canvas::Animations {

/// Moves an object to the place that another object has at the start of the animation.
class MoveToAnimation : public Base::SingleTweenAnimation {
    FIELDS(MoveToAnimation, SingleTweenAnimation, targetTransform, endPoint, arc)

public:
    Ref<SceneObject> targetTransform;  ///< The object that moves.
    Ref<SceneObject> endPoint;
    Vec2 arc;  ///< Bends the path: at half way, the object is this far from the straight line.

    void SetEndPoint(SceneObject& value) { endPoint = value; }

protected:
    std::optional<PropertyTween> AnimationTween() override;
};

}

namespace GameFlow {
using GUI::Canvas::Animations::MoveToAnimation;
}
