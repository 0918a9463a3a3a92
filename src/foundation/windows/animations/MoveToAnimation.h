#pragma once

#include "foundation/windows/animations/SingleTweenAnimation.h"

namespace GameFlow::GUI::Canvas::Animations {

/// Moves something to where another object is when it starts.
class MoveToAnimation : public Base::SingleTweenAnimation {
    FIELDS(MoveToAnimation, SingleTweenAnimation, targetTransform, endPoint)

public:
    Ref<SceneObject> targetTransform;
    Ref<SceneObject> endPoint;

    void SetEndPoint(SceneObject& value) { endPoint = value; }

protected:
    std::optional<PropertyTween> AnimationTween() override;
};

}

namespace GameFlow {
using GUI::Canvas::Animations::MoveToAnimation;
}
