#pragma once

#include "engine/animation/Curve.h"
#include "engine/core/Enum.h"

namespace Template::Scripts::Core::Infrastructure::Animations::Base {

NAMED_ENUM(TweenAnimationType, int, Linear = 0, Bounce = 1, OutQuart = 2)

/// A TweenAnimationType, and the curve that belongs to it.
struct AnimationTypeCurvePair {
    TweenAnimationType type = TweenAnimationType::Linear;
    engine::Curve curve;
};

}
