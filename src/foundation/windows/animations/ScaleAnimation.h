/*
 * Declares an animation that brings an object to one size in x and y. AnimationTween passes
 * targetSize and lenght on to ScaleTween, which a subclass can override to change the course of
 * the scaling.
 */
#pragma once

#include "foundation/windows/animations/SingleTweenAnimation.h"

namespace GameFlow::GUI::Canvas::Animations::Scale {

/// Scales an object from its current size to another.
class ScaleAnimation : public Base::SingleTweenAnimation {
    FIELDS(ScaleAnimation, SingleTweenAnimation, targetTransform, targetSize)

public:
    Ref<SceneObject> targetTransform;
    // The final scale in both x and y, so an object scaled unevenly ends up even.
    float targetSize = 1;

protected:
    std::optional<PropertyTween> AnimationTween() override;
    // Needs a targetTransform. AnimationTween tests it before the call.
    virtual std::optional<PropertyTween> ScaleTween(float size, float duration);
};

}

namespace GameFlow {
using GUI::Canvas::Animations::Scale::ScaleAnimation;
}
