/*
 * Puts off hiding until hideAnimation is over: Hide only starts it, and its callback, bound while
 * the widget is enabled, does the rest.
 */
#include "ui/framework/AdvancedAnimatedUiWidget.h"

namespace GameFlow {

COMPONENT(AdvancedAnimatedUiWidget)

void AdvancedAnimatedUiWidget::OnEnable() {
    hideAnimation->onCompleteCallback.Add(this, &AdvancedAnimatedUiWidget::HideAfterAnimation);
}

void AdvancedAnimatedUiWidget::OnDisable() {
    if (hideAnimation)
        hideAnimation->onCompleteCallback.Remove(this, &AdvancedAnimatedUiWidget::HideAfterAnimation);
}

void AdvancedAnimatedUiWidget::Hide() {
    hideAnimation->PlayAnimationAsync();
}

void AdvancedAnimatedUiWidget::HideAfterAnimation() {
    // Calling Hide unqualified would start the animation again.
    UiWidget::Hide();
}

}
