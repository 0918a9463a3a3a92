#pragma once

#include "foundation/windows/AnimatedUiWidget.h"
#include "foundation/windows/animations/CompositeAnimation.h"

namespace GameFlow {

/// A part of a window that is animated when it is shown and when it is hidden.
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
