/*
 * Combines two engine buttons, one for the active and one for the disabled state, into one
 * control. OnCreate binds both, and each then plays the click sound and raises its own event.
 * SetEnabled chooses which one is shown, and SetInteractable whether they react.
 */
#include "foundation/windows/buttons/UIButton.h"

#include "foundation/audio/SoundManager.h"

namespace GameFlow {

COMPONENT(UIButton)

void UIButton::OnCreate() {
    const auto bind = [this](Button& button, const Event<>& event) {
        // The event is captured by reference, so listeners added to it after OnCreate are called
        // as well.
        button.OnClick.Add(this, [&event](Button&) {
            SoundManager::Instance().PlayAudioWithKey("BUTTON_CLICK");
            event();
        });
    };
    bind(*_activeStateButton, OnActiveClick);
    bind(*_disabledStateButton, OnDisabledClick);
}

// Shows one button and hides the other. The disabled one can still be clicked and then raises
// OnDisabledClick.
void UIButton::SetEnabled(bool isActive) {
    _activeStateButton->GetOwner().SetActive(isActive);
    _disabledStateButton->GetOwner().SetActive(!isActive);
}

void UIButton::SetInteractable(bool isInteractable) {
    // Covers both buttons, so the setting still holds after SetEnabled swaps them.
    _activeStateButton->SetDisabled(!isInteractable);
    _disabledStateButton->SetDisabled(!isInteractable);
}

// The badge and the lock exclude each other, and a state other than these two hides both.
void UIButton::SetButtonNotificationState(UIButtonState state) {
    _notificationObject->SetActive(state == UIButtonState::Notification);
    _lockStateObject->SetActive(state == UIButtonState::Locked);
}

}
