#pragma once

#include "foundation/windows/animations/LoopedAnimation.h"

namespace GameFlow::GUI::Canvas::Animations {

/// Rotates several objects at a constant speed while its own object is active.
class NewRotationAnimation : public LoopedAnimation {
    FIELDS(NewRotationAnimation, LoopedAnimation, targetTransforms, rotationAxis, lenght, loopType)

public:
    std::vector<Ref<SceneObject>> targetTransforms;
    float rotationAxis = -360;  ///< Degrees of a turn, counter-clockwise.
    float lenght = 2;           ///< Seconds of a turn.
    LoopType loopType = LoopType::Restart;

protected:
    void PlayAnimation() override;
};

}

namespace GameFlow {
using GUI::Canvas::Animations::NewRotationAnimation;
}
