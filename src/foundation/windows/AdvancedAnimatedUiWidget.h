#pragma once

#include "foundation/windows/AnimatedUiWidget.h"
#include "foundation/windows/animations/CompositeAnimation.h"

namespace GameFlow {

/// A part of a screen that moves when it comes, and again before it is gone.
class AdvancedAnimatedUiWidget : public AnimatedUiWidget {
    FIELDS(AdvancedAnimatedUiWidget, AnimatedUiWidget, hideAnimation)

public:
    Ref<CompositeAnimation> hideAnimation;

    void Show() override;
    void Hide() override;
    void OnEnable() override;

private:
    void HideAfterAnimation();
};

}
