#pragma once

#include "foundation/windows/animations/SingleTweenAnimation.h"

namespace GameFlow::GUI::Canvas::Animations {

/// Moves an object from its current place. The end point is relative to its parent.
class LocalMoveAnimation : public Base::SingleTweenAnimation {
    FIELDS(LocalMoveAnimation, SingleTweenAnimation, targetTransform, endPoint)

public:
    Ref<SceneObject> targetTransform;
    Vec3 endPoint;

protected:
    std::optional<PropertyTween> AnimationTween() override;
};

}

namespace GameFlow {
using GUI::Canvas::Animations::LocalMoveAnimation;
}
