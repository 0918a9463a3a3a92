/*
 * Adds a fixed start size to the scaling of ScaleAnimation. The setters just store values, while
 * the two functions that end in Immediately resize the object at once.
 */
#pragma once

#include "foundation/windows/animations/ScaleAnimation.h"

namespace GameFlow::GUI::Canvas::Animations::Scale {

/// Scales an object from one size to another.
class FromToScaleAnimation : public ScaleAnimation {
    FIELDS(FromToScaleAnimation, ScaleAnimation, startScale)

public:
    // One factor for all three axes: 0.5 becomes {0.5, 0.5, 0.5}.
    float startScale = 1;

    // Has no visible effect until the next ScaleTween or SetBeginStateImmediately.
    void SetStartScale(float value) { startScale = value; }
    void SetEndScale(float value) { targetSize = value; }
    void SetLenght(float value) { lenght = value; }
    void SetBeginStateImmediately();
    void SetEndStateImmediately();

protected:
    std::optional<PropertyTween> ScaleTween(float size, float duration) override;
};

}

namespace GameFlow {
using GUI::Canvas::Animations::Scale::FromToScaleAnimation;
}
