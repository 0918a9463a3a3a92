#include "foundation/windows/AdvancedAnimatedUiWidget.h"

namespace GameFlow {

COMPONENT(AdvancedAnimatedUiWidget)

void AdvancedAnimatedUiWidget::OnEnable() {
    Listen(hideAnimation->onCompleteCallback, &AdvancedAnimatedUiWidget::HideAfterAnimation);
}

// It may be on its way out. That animation must not end in hiding what is shown again.
void AdvancedAnimatedUiWidget::Show() {
    hideAnimation->Stop();
    AnimatedUiWidget::Show();
}

void AdvancedAnimatedUiWidget::Hide() {
    animation->Stop();
    hideAnimation->PlayAnimationAsync();
}

void AdvancedAnimatedUiWidget::HideAfterAnimation() {
    UiWidget::Hide();
}

}
