#pragma once

#include "foundation/windows/animations/AnimationBase.h"
#include "ui/menu/map/animations/IAnimatedDetailed.h"

namespace Template::Scripts::Core::Infrastructure::Animations::Base {

/// The base class of animations on the story map, which can jump to their start or end state. Other windows
/// use the animations in foundation/windows/animations.
class FinishableAnimationBase : public GameFlow::AnimationBase, public IAnimatedDetailed {
    FIELDS(FinishableAnimationBase, GameFlow::AnimationBase, length, ease)

public:
    float length = 0.3f;  ///< Duration of the animation in seconds.
    engine::Easing ease = engine::OutQuad;

    /// Returns a new tween, and sets the target to its start state. Empty if the target is missing.
    virtual std::optional<GameFlow::PropertyTween> GetTween() = 0;

    GameFlow::AnimationTypeCurvePair GetEasing() const;

protected:
    void PlayAnimation() override;
};

}

namespace GameFlow {
namespace StateAnimations = ::Template::Scripts::Core::Infrastructure::Animations;
}
