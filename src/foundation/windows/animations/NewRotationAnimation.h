#pragma once

#include "foundation/windows/animations/LoopedAnimation.h"

namespace GameFlow::GUI::Canvas::Animations {

/// Rotates several objects at a constant speed while its own object is active.
class NewRotationAnimation : public LoopedAnimation {
    FIELDS(NewRotationAnimation, LoopedAnimation, targetTransforms, rotationAxis, lenght, loopType)

public:
    std::vector<Ref<SceneObject>> targetTransforms;
    float rotationAxis = -360;  ///< Degrees that the objects turn in a round, counter-clockwise.
    float lenght = 2;           ///< Seconds for a round.
    LoopType loopType = LoopType::Restart;

protected:
    void PlayAnimation() override;
};

}

namespace GameFlow {
using GUI::Canvas::Animations::NewRotationAnimation;
}
