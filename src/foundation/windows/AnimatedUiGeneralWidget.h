#pragma once

#include "foundation/windows/animations/CompositeAnimation.h"
#include "foundation/windows/UiGeneralWidget.h"

namespace GameFlow {

/// A window that is animated when it is shown and when it is hidden.
class AnimatedUiGeneralWidget : public UiGeneralWidget {
    FIELDS(AnimatedUiGeneralWidget, UiGeneralWidget, animationShow, animationHide)

public:
    // If null, the animations on the children "Show" and "Hide" are used.
    Ref<CompositeAnimation> animationShow;
    Ref<CompositeAnimation> animationHide;

    void OnCreate() override;
    void OnEnable() override;
    void Show() override;

    /// Starts the hide animation. The window stops reacting to touches at once, but stays on the window stack
    /// until the animation has ended.
    void Hide() override;

    void HideWidgetAfterAnimation();  ///< Hides the window at once, without an animation.
};

}
