#pragma once

#include "foundation/GameFlow.h"
#include "ui/menu/prompts/Notifications.h"

namespace GameFlow {

class ConfirmationPopup;

/// Connects the buttons of NotificationsPopup with Notifications.
class NotificationController : public Component {
    FIELDS(NotificationController, Component, popup)

public:
    Ref<ConfirmationPopup> popup;  ///< If null, that of the same object is used.

    Notifications& GetNotifications() { return _notifications; }

    void OnCreate() override;

private:
    void OnSkipNotificationButtonClick() { _notifications.SkipNotificationsRequest(); }
    void OnEnableNotificationButtonClick() { _notifications.EnableNotifications(); }

    Notifications _notifications;
};

}
