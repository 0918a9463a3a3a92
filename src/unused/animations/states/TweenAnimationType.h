#pragma once

#include "engine/animation/Curve.h"
#include "engine/core/Enum.h"

namespace Template::Scripts::Core::Infrastructure::Animations::Base {

NAMED_ENUM(TweenAnimationType, int, Linear = 0, Bounce = 1, OutQuart = 2)

/// The easing of an animation: its type, and the curve for this type.
struct AnimationTypeCurvePair {
    TweenAnimationType type = TweenAnimationType::Linear;
    engine::Curve curve;
};

}
