#pragma once

#include "foundation/windows/animations/RotateAnimation.h"

namespace GameFlow::GUI::Canvas::Animations {

/// Turns something without an end, also more than once around.
class AdvancedRotationAnimation : public RotateAnimation {
    FIELDS(AdvancedRotationAnimation, RotateAnimation, loopType)

public:
    LoopType loopType = LoopType::Restart;

protected:
    std::optional<PropertyTween> AnimationTween() override;
};

}

namespace GameFlow {
using GUI::Canvas::Animations::AdvancedRotationAnimation;
}
