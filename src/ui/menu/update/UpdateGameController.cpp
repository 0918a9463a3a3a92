/*
 * Links the popup's additional button to the store. The listener is added on creation, and a press
 * opens the page before the popup is hidden.
 */
#include "ui/menu/update/UpdateGameController.h"

#include "foundation/windows/buttons/ButtonBase.h"
#include "ui/menu/messages/PopupWithAdditionalButton.h"

namespace GameFlow {

COMPONENT(UpdateGameController)

void UpdateGameController::OnCreate() {
    if (!popup)
        popup = GetOwner().Find<PopupWithAdditionalButton>();
    popup->additionalButton->onClick.Add(this, &UpdateGameController::OnUpdateGameButtonClick);
}

void UpdateGameController::OnUpdateGameButtonClick() {
    _updateGame.ShowMarketPage();
    popup->Hide();
}

}
