#pragma once

#include "ui/menu/map/animations/FinishableAnimationBase.h"

namespace Template::Scripts::Core::Infrastructure::Animations::Base {

/// Some animations that start together.
struct AnimationPart {
    FIELDS(AnimationPart, void, delay, animations)

    float delay = 0;  ///< Seconds from the start of the whole.
    std::vector<engine::Ref<FinishableAnimationBase>> animations;
};

/// Plays several animations, once or again and again.
class CompositeAnimation : public GameFlow::AnimationBase, public IAnimatedDetailed {
    FIELDS(CompositeAnimation, GameFlow::AnimationBase, parts, looped)

public:
    std::vector<AnimationPart> parts;
    bool looped = false;

    /// Seconds until the last part is over, as somebody asked first.
    float GetAnimationLenght();

    /// Its parts say how long they take, so this only warns.
    void SetAnimationLenght(float value) const;

    void PlayStartAnimationImmediately() override;
    void PlayFinishAnimationImmediately() override;

protected:
    void PlayAnimation() override;

private:
    float _animationLenght = 0;
};

}
