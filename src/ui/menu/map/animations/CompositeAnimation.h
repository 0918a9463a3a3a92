#pragma once

#include "ui/menu/map/animations/FinishableAnimationBase.h"

namespace Template::Scripts::Core::Infrastructure::Animations::Base {

/// The animations in a CompositeAnimation that start at the same time.
struct AnimationPart {
    FIELDS(AnimationPart, void, delay, animations)

    float delay = 0;  ///< Seconds after the start of the CompositeAnimation.
    std::vector<engine::Ref<FinishableAnimationBase>> animations;
};

/// Plays several animations, once or repeatedly.
class CompositeAnimation : public GameFlow::AnimationBase, public IAnimatedDetailed {
    FIELDS(CompositeAnimation, GameFlow::AnimationBase, parts, looped)

public:
    std::vector<AnimationPart> parts;
    bool looped = false;

    /// Returns the time in seconds at which the last part in the list ends, even if an earlier part ends
    /// later. Calculates the time only at the first call.
    float GetAnimationLenght();

    void SetAnimationLenght(float value) const;  ///< Only logs a message.

    void PlayStartAnimationImmediately() override;
    void PlayFinishAnimationImmediately() override;

protected:
    void PlayAnimation() override;

private:
    float _animationLenght = 0;
};

}
