#pragma once

#include "engine/animation/Curve.h"
#include "engine/core/Enum.h"

namespace Template::Scripts::Core::Infrastructure::Animations::Base {

NAMED_ENUM(TweenAnimationType, int, Linear = 0, Bounce = 1, OutQuart = 2)

/// The curve of one kind of animation, in a list of them.
struct AnimationTypeCurvePair {
    TweenAnimationType type = TweenAnimationType::Linear;
    engine::Curve curve;
};

}
