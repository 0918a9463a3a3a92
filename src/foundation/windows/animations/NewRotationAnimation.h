#pragma once

#include "foundation/windows/animations/LoopedAnimation.h"

namespace GameFlow::GUI::Canvas::Animations {

/// Spins several things evenly while its object is active.
class NewRotationAnimation : public LoopedAnimation {
    FIELDS(NewRotationAnimation, LoopedAnimation, targetTransforms, rotationAxis, lenght, loopType)

public:
    std::vector<Ref<SceneObject>> targetTransforms;
    float rotationAxis = -360;  ///< Degrees of one round, counter-clockwise.
    float lenght = 2;           ///< Seconds of one round.
    LoopType loopType = LoopType::Restart;

protected:
    void PlayAnimation() override;
};

}

namespace GameFlow {
using GUI::Canvas::Animations::NewRotationAnimation;
}
