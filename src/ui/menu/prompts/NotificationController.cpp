/*
 * Takes the assigned popup or looks one up on its own object, then routes the skip and additional
 * buttons to the Notifications object it holds.
 */
#include "ui/menu/prompts/NotificationController.h"

#include "foundation/windows/buttons/SimpleButton.h"
#include "ui/menu/messages/ConfirmationPopup.h"

namespace GameFlow {

COMPONENT(NotificationController)

void NotificationController::OnCreate() {
    if (!popup)
        popup = GetOwner().Find<ConfirmationPopup>();
    popup->skipButton->onClick.Add(this, &NotificationController::OnSkipNotificationButtonClick);
    popup->additionalButton->onClick.Add(this, &NotificationController::OnEnableNotificationButtonClick);
}

}
