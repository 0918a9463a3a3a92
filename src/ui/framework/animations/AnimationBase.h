#pragma once

#include "foundation/GameFlow.h"
#include "ui/framework/animations/PropertyTween.h"
#include "ui/framework/UiSettings.h"

#include <memory>
#include <vector>

namespace GameFlow::GUI::Canvas::Animations::Base {

/// Something of the interface that moves when it is asked to. Designers set what moves, where to and how
/// long; UiSettings.yaml says what each AnimationType feels like.
class AnimationBase : public Component {
    FIELDS(AnimationBase, Component)

public:
    /// Starts from the beginning. Only the onCompleteCallback of an animation tells when it is over.
    virtual void PlayAnimationAsync();

    /// Freezes everything where it stands.
    void Stop();

    void OnDestroy() override { Stop(); }

protected:
    /// Fills a new sequence.
    virtual void PlayAnimation() = 0;

    TweenTimeline& StartSequence(bool isInRealTime = false);

    /// Adds a tween to the sequence. One that repeats runs beside it.
    void Insert(float time, const PropertyTween& tween, const AnimationTypeCurvePair* easing = nullptr);

private:
    std::shared_ptr<TweenTimeline> _currentSequence;
    std::vector<std::shared_ptr<TweenTimeline>> _repeating;
};

}

namespace GameFlow {
using GUI::Canvas::Animations::Base::AnimationBase;
}
