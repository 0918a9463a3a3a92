#include "ui/menu/prompts/NotificationController.h"

#include "foundation/windows/buttons/SimpleButton.h"
#include "ui/menu/messages/ConfirmationPopup.h"

namespace GameFlow {

COMPONENT(NotificationController)

void NotificationController::OnCreate() {
    if (!popup)
        popup = GetOwner().Find<ConfirmationPopup>();
    popup->skipButton->onClick.Add(
        this, [this] { _notifications.SkipNotificationsRequest(); });
    popup->additionalButton->onClick.Add(this, [this] { _notifications.EnableNotifications(); });
}

}
