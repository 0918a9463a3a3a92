/*
 * Declares a movement between two layout offsets. The setters only store values, which the next
 * tween picks up, so call them before the animation is played.
 */
#pragma once

#include "engine/ui/Rectangle.h"
#include "foundation/windows/animations/SingleTweenAnimation.h"

namespace GameFlow::GUI::Canvas::Animations {

/// Moves a part of a window. The position [0, 0] is the place that the layout gives it.
class UiMovementAnimation : public Base::SingleTweenAnimation {
    FIELDS(UiMovementAnimation, SingleTweenAnimation, targetTransform, startedPosition, targetPosition,
           startAtCurrentPosition)

public:
    Ref<Rectangle> targetTransform;
    // The offset at the start. AnimationTween ignores it if startAtCurrentPosition is true.
    Vec2 startedPosition;
    Vec2 targetPosition;
    // If true, the movement begins where the rectangle is when the tween is made, so one that was
    // interrupted can go on without a jump.
    bool startAtCurrentPosition = false;

    void SetTargetTransform(Rectangle& value) { targetTransform = value; }
    void SetStartedPosition(Vec2 value) { startedPosition = value; }
    void SetTargetPosition(Vec2 value) { targetPosition = value; }
    // Puts the target at startedPosition without a tween, whatever startAtCurrentPosition says.
    // Needs a targetTransform.
    void SetBeginStateImmediately();

protected:
    std::optional<PropertyTween> AnimationTween() override;
};

}

namespace GameFlow {
using GUI::Canvas::Animations::UiMovementAnimation;
}
