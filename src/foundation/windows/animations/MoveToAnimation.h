#pragma once

#include "foundation/windows/animations/SingleTweenAnimation.h"

namespace GameFlow::GUI::Canvas::Animations {

/// Moves something to where another object is when it starts.
class MoveToAnimation : public Base::SingleTweenAnimation {
    FIELDS(MoveToAnimation, SingleTweenAnimation, targetTransform, endPoint, arc)

public:
    Ref<SceneObject> targetTransform;
    Ref<SceneObject> endPoint;
    Vec2 arc;  ///< Halfway it is so far from the straight way.

    void SetEndPoint(SceneObject& value) { endPoint = value; }

protected:
    std::optional<PropertyTween> AnimationTween() override;
};

}

namespace GameFlow {
using GUI::Canvas::Animations::MoveToAnimation;
}
