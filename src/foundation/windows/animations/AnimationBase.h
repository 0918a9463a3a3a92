#pragma once

#include "foundation/GameFlow.h"
#include "foundation/windows/animations/IAnimated.h"
#include "foundation/windows/animations/PropertyTween.h"
#include "foundation/windows/UiSettings.h"

#include <memory>
#include <optional>
#include <vector>

namespace GameFlow::GUI::Canvas::Animations::Base {

/// Something of the interface that moves when it is asked to. Designers set what moves, where to and how
/// long; UiSettings.yaml says what each AnimationType feels like.
class AnimationBase : public Component, public IAnimated {
    FIELDS(AnimationBase, Component)

public:
    /// Starts from the beginning. Only the onCompleteCallback of an animation tells when it is over.
    void PlayAnimationAsync() override;

    /// Freezes everything where it stands.
    void Stop();

    void OnDestroy() override { Stop(); }

protected:
    /// Fills a new sequence.
    virtual void PlayAnimation() = 0;

    TweenTimeline& StartSequence(bool isInRealTime = false);

    /// Makes a tween the only one of this animation: an earlier one does nothing more, in whatever sequence
    /// it is.
    std::optional<PropertyTween> ReplaceTween(std::optional<PropertyTween> tween);

    /// Adds a tween to the sequence. One that repeats runs beside it.
    void Insert(float time, const PropertyTween& tween, const AnimationTypeCurvePair* easing = nullptr);

private:
    std::shared_ptr<TweenTimeline> _currentSequence;
    std::vector<std::shared_ptr<TweenTimeline>> _repeating;
    std::shared_ptr<char> _currentTween;  // Another one for each tween.
};

}

namespace GameFlow {
using GUI::Canvas::Animations::Base::AnimationBase;
}
