/*
 * Turns a click on the button into a sound and then onClick, and shrinks the object a little while
 * it is pressed. ShowTank gives subclasses the common look of open and locked tanks.
 */
#include "ui/menu/tanks/BaseButtonTankController.h"

#include "foundation/audio/SoundManager.h"

namespace GameFlow {

COMPONENT(BaseButtonTankController)

void BaseButtonTankController::OnCreate() {
    if (!buttonSelectTank)
        buttonSelectTank = GetOwner().Find<Button>();
    buttonSelectTank->OnClick.Add(this, [this](Button&) {
        SoundManager::Instance().PlayAudioWithKey("BUTTON_CLICK");
        onClick();
    });
}

void BaseButtonTankController::OnPress(const Touch&) {
    GetOwner().transform.SetScale({PressedScale, PressedScale});
}

void BaseButtonTankController::OnRelease(const Touch&) {
    GetOwner().transform.SetScale({1, 1});
}

void BaseButtonTankController::ShowTank(const std::string& sprite, bool isOpenTank) {
    SetIconTank(sprite);
    iconTank->isGrey = !isOpenTank;
    buttonSelectTank->isGrey = !isOpenTank;
    SetStateLockBackground(!isOpenTank);
    // Showing a tank again also clears its selection mark, so a selected button has to be selected
    // anew afterwards.
    SetStateSelectBackground(false);
}

}
