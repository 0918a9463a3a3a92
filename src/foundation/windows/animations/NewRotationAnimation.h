#pragma once

#include "foundation/windows/animations/LoopedAnimation.h"

namespace GameFlow::GUI::Canvas::Animations {

/// Rotates several objects at a constant speed while its own object is active.
class NewRotationAnimation : public LoopedAnimation {
    FIELDS(NewRotationAnimation, LoopedAnimation, targetTransforms, rotationAxis, lenght, loopType)

public:
    std::vector<Ref<SceneObject>> targetTransforms;
    /// Degrees that the objects turn before the animation repeats, counter-clockwise.
    float rotationAxis = -360;
    float lenght = 2;  ///< Seconds that a turn by rotationAxis takes.
    LoopType loopType = LoopType::Restart;

protected:
    void PlayAnimation() override;
};

}

namespace GameFlow {
using GUI::Canvas::Animations::NewRotationAnimation;
}
