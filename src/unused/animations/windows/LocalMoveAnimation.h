#pragma once

#include "foundation/windows/animations/SingleTweenAnimation.h"

namespace GameFlow::GUI::Canvas::Animations {

/// Moves something to a place that is measured from its parent.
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
