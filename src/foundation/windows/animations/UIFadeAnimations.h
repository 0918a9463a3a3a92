#pragma once

#include "engine/ui/CanvasGroup.h"
#include "foundation/windows/animations/SingleTweenAnimation.h"

namespace GameFlow::GUI::Canvas::Animations {

/// Fades the objects of a CanvasGroup in or out. startedFade and targetFade are alpha values from 0 to 1.
class UIFadeAnimations : public Base::SingleTweenAnimation {
    FIELDS(UIFadeAnimations, SingleTweenAnimation, canvasGroup, startedFade, targetFade)

public:
    Ref<CanvasGroup> canvasGroup;
    float startedFade = 0;
    float targetFade = 1;

    void SetBeginStateImmediately();
    void SetEndStateImmediately();

protected:
    std::optional<PropertyTween> AnimationTween() override;
};

}

namespace GameFlow {
using GUI::Canvas::Animations::UIFadeAnimations;
}
