/*
 * Handles the close button as a skipped request, in addition to the buttons that the base class
 * and the controller connect.
 */
#include "ui/menu/prompts/NotificationsPopup.h"

#include "foundation/windows/buttons/SimpleButton.h"
#include "ui/menu/prompts/NotificationController.h"

namespace GameFlow {

COMPONENT(NotificationsPopup)

void NotificationsPopup::OnCreate() {
    ConfirmationPopup::OnCreate();
    buttonCLosePopup->onClick.Add(
        this, [this] { notificationController->GetNotifications().SkipNotificationsRequest(); });
}

}
