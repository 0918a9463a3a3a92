#pragma once

#include "foundation/windows/animations/CompositeAnimation.h"
#include "foundation/windows/UiGeneralWidget.h"

namespace GameFlow {

/// A window that is animated when it is shown and when it is hidden.
class AnimatedUiGeneralWidget : public UiGeneralWidget {
    FIELDS(AnimatedUiGeneralWidget, UiGeneralWidget, animationShow, animationHide)

public:
    /// If null, the animation of the child "Show", if there is one.
    Ref<CompositeAnimation> animationShow;
    /// If null, the animation of the child "Hide", if there is one.
    Ref<CompositeAnimation> animationHide;

    void OnCreate() override;
    void OnEnable() override;
    void Show() override;

    /// Stops reacting to touches at once, but stays on the window stack until the hide animation has ended.
    void Hide() override;

    /// Hides the window at once, without the animation.
    void HideWidgetAfterAnimation();
};

}
