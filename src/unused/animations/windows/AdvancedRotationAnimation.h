#pragma once

#include "foundation/windows/animations/RotateAnimation.h"

namespace GameFlow::GUI::Canvas::Animations {

/// Rotates an object again and again. More than 360 degrees are possible.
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
