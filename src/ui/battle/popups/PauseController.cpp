/*
 * Binds the back button to closing the popup and then showing the ads, and the menu button to the
 * question whether to leave.
 */
#include "ui/battle/popups/PauseController.h"

namespace GameFlow {

COMPONENT(PauseController)

void PauseController::AddListeners() {
    SettingsControllerBase::AddListeners();
    Listen(
        popup->backButton.Get(), [this] { OnBackButtonClick(); });
    Listen(popup->menuButton.Get(), [this] { settings.ShowConfirmationPopup(); });
}

void PauseController::OnBackButtonClick() {
    popup->Hide("close");
    settings.ShowBannerOnHide();
}

}
