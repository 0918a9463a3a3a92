/*
 * Handles the buttons of the popup: cancelling does the same as closing and brings back the pause
 * popup, while exiting leaves the match, and both then hide this popup.
 */
#include "ui/legacy/popups/messages/ConfirmationPopupOld.h"

#include "foundation/windows/UiManager.h"
#include "ui/battle/popups/LeaveGame.h"
#include "ui/battle/popups/PausePopup.h"

namespace GameFlow {

COMPONENT(ConfirmationPopupOld)

void ConfirmationPopupOld::OnCreate() {
    GUIPopup::OnCreate();
    cancelButton->onClick.Add(
        this, [this] { CloseButton_OnClick(); });
    exitButton->onClick.Add(this, [this] { ExitButton_OnClick(); });
}

void ConfirmationPopupOld::CloseButton_OnClick() {
    UiManager::Instance().Get<PausePopup>().Show("show");
    Hide();
}

void ConfirmationPopupOld::ExitButton_OnClick() {
    LeaveGame().Leave(true);
    Hide();
}

}
