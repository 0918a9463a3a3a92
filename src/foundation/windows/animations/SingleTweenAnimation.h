#pragma once

#include "foundation/windows/animations/AnimationBase.h"

namespace GameFlow::GUI::Canvas::Animations::Base {

/// Changes one thing: a size, a place, a colour. Alone it goes on while the game is paused.
class SingleTweenAnimation : public AnimationBase {
    FIELDS(SingleTweenAnimation, AnimationBase, lenght, type)

public:
    float lenght = 0.2f;  ///< Seconds.
    AnimationType type = AnimationType::OutQuart;

    float AnimationLenght() const { return lenght; }

    /// What it does from now on, or nothing if its target is missing. The target jumps to the start at once.
    std::optional<PropertyTween> GetTween() { return ReplaceTween(AnimationTween()); }

protected:
    virtual std::optional<PropertyTween> AnimationTween() = 0;
    void PlayAnimation() override;
};

}

namespace GameFlow {
using GUI::Canvas::Animations::Base::SingleTweenAnimation;
}
