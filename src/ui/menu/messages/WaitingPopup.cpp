/*
 * Opens and closes the popup together with its turning indicator.
 */
#include "ui/menu/messages/WaitingPopup.h"

namespace GameFlow {

COMPONENT(WaitingPopup)

void WaitingPopup::Show() {
    Popup::Show();
    SetStateLoadAnimation(*loadingIndicator, true);
}

void WaitingPopup::Hide() {
    Popup::Hide();
    SetStateLoadAnimation(*loadingIndicator, false);
}

void WaitingPopup::SetStateLoadAnimation(SceneObject& target, bool isActive) const {
    // Ends the earlier tween first, so that a second Show does not leave two endless turns on the
    // same object.
    Tweens::Kill(target);
    if (isActive) {
        // Each full turn then ends where it began, and the repeat shows no jump.
        target.transform.SetRotation(0);
        Tween(target).Turn(targetRotationLoad, Duration(speedRotationLoad)).Ease(engine::Linear).Repeat();
    }
    target.SetActive(isActive);
}

}
