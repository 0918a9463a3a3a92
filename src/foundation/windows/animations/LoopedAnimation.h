#pragma once

#include "foundation/windows/animations/AnimationBase.h"

namespace GameFlow::GUI::Canvas::Animations {

/// The base of what goes round and round while its object is active.
class LoopedAnimation : public Base::AnimationBase {
    FIELDS(LoopedAnimation, AnimationBase, delay, playOnAwake)

public:
    float delay = 0;  ///< Seconds.
    bool playOnAwake = true;

    void OnEnable() override;
    void OnDisable() override { Stop(); }
};

}
