/*
 * Plays one animation when a window is shown and another before it is hidden. Hide only starts the
 * hide animation; its completion event, connected in OnEnable, then hides the window. Either
 * animation may be missing.
 */
#include "foundation/windows/AnimatedUiGeneralWidget.h"

namespace GameFlow {

COMPONENT(AnimatedUiGeneralWidget)

namespace {

// Returns null if there is no such child or it has no CompositeAnimation.
CompositeAnimation* FindAnimation(const SceneObject& widget, const char* name) {
    const SceneObject* child = widget.FindChild(name);
    return child ? child->Find<CompositeAnimation>() : nullptr;
}

}

void AnimatedUiGeneralWidget::OnCreate() {
    UiGeneralWidget::OnCreate();
    // An animation that is already set takes precedence over the child named "Show".
    if (!animationShow)
        animationShow = FindAnimation(GetOwner(), "Show");
    if (!animationHide)
        animationHide = FindAnimation(GetOwner(), "Hide");
}

void AnimatedUiGeneralWidget::OnEnable() {
    if (animationHide)
        Listen(animationHide->onCompleteCallback, &AnimatedUiGeneralWidget::HideWidgetAfterAnimation);
}

// If the hide animation is still running, it must be stopped: at its end it would hide the window again.
void AnimatedUiGeneralWidget::Show() {
    if (animationHide)
        animationHide->Stop();
    UiGeneralWidget::Show();
    if (animationShow)
        animationShow->PlayAnimationAsync();
}

void AnimatedUiGeneralWidget::Hide() {
    SetStateRaycaster(false);
    if (animationShow)
        animationShow->Stop();
    // Without an animation no completion event would come, so the window is hidden at once.
    if (animationHide)
        animationHide->PlayAnimationAsync();
    else
        HideWidgetAfterAnimation();
}

// Calls the base class, because this class's own Hide would start the animation again.
void AnimatedUiGeneralWidget::HideWidgetAfterAnimation() {
    UiGeneralWidget::Hide();
}

}
