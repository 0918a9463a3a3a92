#pragma once

#include "foundation/windows/animations/AnimationBase.h"

namespace GameFlow::GUI::Canvas::Animations::Base {

/// Base of animations that change one property. Played alone, they also run while the game is paused.
class SingleTweenAnimation : public AnimationBase {
    FIELDS(SingleTweenAnimation, AnimationBase, lenght, type)

public:
    float lenght = 0.2f;  ///< Duration of the animation in seconds.
    AnimationType type = AnimationType::OutQuart;

    float AnimationLenght() const { return lenght; }

    /// Returns a new tween for this animation, or nothing if its target is missing. Stops earlier tweens of
    /// this animation. Most animations also set the target to its start state.
    std::optional<PropertyTween> GetTween() { return ReplaceTween(AnimationTween()); }

protected:
    virtual std::optional<PropertyTween> AnimationTween() = 0;
    void PlayAnimation() override;
};

}

namespace GameFlow {
using GUI::Canvas::Animations::Base::SingleTweenAnimation;
}
