#pragma once

#include "foundation/windows/animations/CompositeAnimation.h"
#include "foundation/windows/UiGeneralWidget.h"

namespace GameFlow {

/// A window that is animated when it is shown and when it is hidden.
class AnimatedUiGeneralWidget : public UiGeneralWidget {
    FIELDS(AnimatedUiGeneralWidget, UiGeneralWidget, animationShow, animationHide)

public:
    /// The animation of the window when it is shown. If null, the one on the child "Show" is used.
    Ref<CompositeAnimation> animationShow;
    /// The animation of the window when it is hidden. If null, the one on the child "Hide" is used.
    Ref<CompositeAnimation> animationHide;

    void OnCreate() override;
    void OnEnable() override;
    void Show() override;

    /// Starts the hide animation. The window stops reacting to touches at once, but stays on the window stack
    /// until the animation has ended.
    void Hide() override;

    /// Hides the window at once, without the animation.
    void HideWidgetAfterAnimation();
};

}
