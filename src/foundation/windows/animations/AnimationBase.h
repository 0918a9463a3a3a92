#pragma once

#include "foundation/GameFlow.h"
#include "foundation/windows/animations/IAnimated.h"
#include "foundation/windows/animations/PropertyTween.h"
#include "foundation/windows/UiSettings.h"

#include <memory>
#include <optional>
#include <vector>

namespace GameFlow::GUI::Canvas::Animations::Base {

/// Base of animations in windows. The template sets what moves, where to and how long. UiSettings.yaml sets
/// the easing for each AnimationType.
class AnimationBase : public Component, public IAnimated {
    FIELDS(AnimationBase, Component)

public:
    /// Starts the animation from its beginning.
    void PlayAnimationAsync() override;

    void Stop();  ///< Leaves the object in its current state.

    void OnDestroy() override { Stop(); }

protected:
    /// Adds the tweens of the animation to a new sequence.
    virtual void PlayAnimation() = 0;

    TweenTimeline& StartSequence(bool isInRealTime = false);

    /// Stops all earlier tweens of this animation, even in the sequences of other animations. Returns the new
    /// tween, changed so that the next call of this function stops it too.
    std::optional<PropertyTween> ReplaceTween(std::optional<PropertyTween> tween);

    /// Adds a tween that starts after some seconds. One that repeats gets a sequence of its own, which runs
    /// at the same time.
    void Insert(float time, const PropertyTween& tween, const AnimationTypeCurvePair* easing = nullptr);

private:
    std::shared_ptr<TweenTimeline> _currentSequence;
    std::vector<std::shared_ptr<TweenTimeline>> _repeating;
    // Replaced for each new tween. Earlier tweens see that it has expired, and change nothing more.
    std::shared_ptr<char> _currentTween;
};

}

namespace GameFlow {
using GUI::Canvas::Animations::Base::AnimationBase;
}
