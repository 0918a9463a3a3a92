#pragma once

#include "foundation/GameFlow.h"
#include "ui/menu/prompts/Notifications.h"

namespace GameFlow {

class ConfirmationPopup;

/// Knows what the two answers of NotificationsPopup do.
class NotificationController : public Component {
    FIELDS(NotificationController, Component, popup)

public:
    Ref<ConfirmationPopup> popup;  ///< Unless set, that of its own object.

    Notifications& GetNotifications() { return _notifications; }

    void OnCreate() override;

private:
    void OnSkipNotificationButtonClick() { _notifications.SkipNotificationsRequest(); }
    void OnEnableNotificationButtonClick() { _notifications.EnableNotifications(); }

    Notifications _notifications;
};

}
