/*
 * Turns touches into clicks by means of _isPressed. An accepted press sets it, and the release or
 * cancel that finds it set clears it and plays the release animation. Of these two, just the
 * release raises onClick.
 */
#include "foundation/windows/buttons/SimpleButton.h"

#include "foundation/audio/SoundManager.h"
#include "foundation/windows/UiManager.h"

#include <utility>

namespace GameFlow {

COMPONENT(SimpleButton)

void SimpleButton::SetInteractable(bool isInteractable) {
    // Both calls are needed: this component handles the press, while the Button beside it does the
    // drawing.
    SetEnabled(isInteractable);
    GetOwner().Get<Button>().SetDisabled(!isInteractable);
}

void SimpleButton::OnPointerDown(const Touch&) {
    if (UiManager::Instance().IsTouchButton()) {
        // The Button beside this component handles touches too. Cancelling there keeps it from
        // looking pressed when the press is ignored here.
        if (Button* button = GetOwner().Find<Button>())
            button->OnCancel();
        return;
    }
    _isPressed = true;
    if (!isNotPlaySound)
        SoundManager::Instance().PlayAudioWithKey("BUTTON_CLICK");
    if (pointerDownAnimation)
        pointerDownAnimation->PlayAnimationAsync();
}

void SimpleButton::OnPointerUp(const Touch&) {
    // An ignored press has not set the flag, so its release raises no click.
    if (!std::exchange(_isPressed, false))
        return;
    Rise();
    // The flag is already cleared here, so an OnCancel that a listener causes doesn't play the
    // release animation again.
    onClick();
}

void SimpleButton::OnCancel() {
    if (std::exchange(_isPressed, false))
        Rise();
}

void SimpleButton::Rise() {
    if (pointerUpAnimation)
        pointerUpAnimation->PlayAnimationAsync();
}

}
