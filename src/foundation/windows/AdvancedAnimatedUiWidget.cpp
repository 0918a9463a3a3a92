#include "foundation/windows/AdvancedAnimatedUiWidget.h"

namespace GameFlow {

COMPONENT(AdvancedAnimatedUiWidget)

void AdvancedAnimatedUiWidget::OnEnable() {
    Listen(hideAnimation->onCompleteCallback, &AdvancedAnimatedUiWidget::HideAfterAnimation);
}

// If the hide animation is still running, it must be stopped: at its end it would hide the widget again.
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
