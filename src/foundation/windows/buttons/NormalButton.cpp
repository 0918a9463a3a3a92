/*
 * Turns clicks of the engine's Button into OnClickButton. The clicks arrive through the button's
 * own event, bound in OnEnable, while the touches that this component gets itself serve just to
 * play the press and release animations.
 */
#include "foundation/windows/buttons/NormalButton.h"

#include "foundation/audio/SoundManager.h"
#include "foundation/windows/UiManager.h"

namespace GameFlow {

COMPONENT(NormalButton)

void NormalButton::OnCreate() {
    if (!button)
        button = GetOwner().Find<Button>();
}

void NormalButton::SetInteractableButton(bool state) {
    // Makes sure that OnCreate has looked for the button, as this may be called before it.
    EnsureCreated();
    button->SetDisabled(!state);
}

void NormalButton::OnEnable() {
    Listen(button->OnClick, &NormalButton::ClickButton);
}

void NormalButton::OnPress(const Touch&) {
    if (pointerDownAnimation && !button->IsDisabled())
        pointerDownAnimation->PlayAnimationAsync();
}

// Also reached through OnCancel, so a press that ends without a click still plays the release
// animation.
void NormalButton::OnRelease(const Touch&) {
    if (pointerUpAnimation && !button->IsDisabled())
        pointerUpAnimation->PlayAnimationAsync();
}

void NormalButton::ClickButton(Button&) {
    // Comes before the sound, so a click that is ignored is silent as well.
    if (UiManager::Instance().IsTouchButton())
        return;
    if (!isIgnoreAudio)
        SoundManager::Instance().PlayAudioWithKey("BUTTON_CLICK");
    OnClickButton();
}

}
