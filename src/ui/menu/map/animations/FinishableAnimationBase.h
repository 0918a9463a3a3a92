#pragma once

#include "foundation/windows/animations/AnimationBase.h"
#include "ui/menu/map/animations/IAnimatedDetailed.h"

/// The animations of the story map. All of them can jump to their start or finish, because parts of the map
/// are used again. Elsewhere take those in foundation/windows/animations.
namespace Template::Scripts::Core::Infrastructure::Animations::Base {

class FinishableAnimationBase : public GameFlow::AnimationBase, public IAnimatedDetailed {
    FIELDS(FinishableAnimationBase, GameFlow::AnimationBase, length, ease)

public:
    float length = 0.3f;  ///< Seconds.
    engine::Easing ease = engine::OutQuad;

    /// What it does from now on, or nothing if there is no target.
    virtual std::optional<GameFlow::PropertyTween> GetTween() = 0;

    GameFlow::AnimationTypeCurvePair GetEasing() const;

protected:
    void PlayAnimation() override;
};

}

namespace GameFlow {
namespace StateAnimations = ::Template::Scripts::Core::Infrastructure::Animations;
}
