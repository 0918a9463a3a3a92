#pragma once

#include "foundation/windows/animations/CompositeAnimation.h"
#include "foundation/windows/UiGeneralWidget.h"

namespace GameFlow {

/// A screen that moves when it comes, and again before it is gone.
class AnimatedUiGeneralWidget : public UiGeneralWidget {
    FIELDS(AnimatedUiGeneralWidget, UiGeneralWidget, animationShow, animationHide)

public:
    Ref<CompositeAnimation> animationShow;  ///< Unless set, that of the child "Show", if there is one.
    Ref<CompositeAnimation> animationHide;  ///< Unless set, that of the child "Hide", if there is one.

    void OnCreate() override;
    void OnEnable() override;
    void Show() override;

    /// It takes no touches from now on, but stays on the stack until its animation is over.
    void Hide() override;

    /// Hides it at once, without the animation.
    void HideWidgetAfterAnimation();
};

}
