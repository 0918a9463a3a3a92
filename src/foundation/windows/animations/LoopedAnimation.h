#pragma once

#include "foundation/windows/animations/AnimationBase.h"

namespace GameFlow::GUI::Canvas::Animations {

/// Base of animations that repeat while their object is active.
class LoopedAnimation : public Base::AnimationBase {
    FIELDS(LoopedAnimation, AnimationBase, delay, playOnAwake)

public:
    float delay = 0;          ///< Seconds of pause before each repetition. NewRotationAnimation ignores this.
    bool playOnAwake = true;  ///< If true, the animation starts when its object becomes active.

    void OnEnable() override;
    void OnDisable() override { Stop(); }
};

}
