/*
 * Turns a click on the skip button into leaving the match: the open popups are hidden first, and
 * the exit runs in the callback given to SwitchAnimation.
 */
#include "ui/battle/popups/ConfirmationPopupController.h"

#include "foundation/windows/UiManager.h"
#include "gameflow/GUIManager.h"
#include "ui/battle/popups/LeaveGame.h"
#include "ui/battle/popups/PausePopup.h"
#include "ui/menu/messages/ConfirmationPopup.h"

namespace GameFlow {

COMPONENT(ConfirmationPopupController)

void ConfirmationPopupController::OnCreate() {
    if (!confirmationPopup)
        confirmationPopup = GetOwner().Find<ConfirmationPopup>();
    confirmationPopup->skipButton->onClick.Add(this, &ConfirmationPopupController::OnSkipButtonClick);
}

void ConfirmationPopupController::OnSkipButtonClick() {
    confirmationPopup->Hide("close");
    if (PausePopup* pause = UiManager::Instance().IsWidgetCreated<PausePopup>())
        pause->Hide("close");
    // LeaveGame is created within the callback, so nothing here must outlive the handler.
    GUIManager::SwitchAnimation([] { LeaveGame().Leave(true); });
}

}
