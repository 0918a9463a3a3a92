#pragma once

#include "ui/menu/messages/ConfirmationPopup.h"

namespace GameFlow {

class NotificationController;

/// Asks once whether the phone may tell the player that something is ready.
class NotificationsPopup : public ConfirmationPopup {
    FIELDS(NotificationsPopup, ConfirmationPopup, buttonCLosePopup, notificationController)

public:
    Ref<SimpleButton> buttonCLosePopup;  ///< Means no, like the other button.
    Ref<NotificationController> notificationController;

    void OnCreate() override;
};

}
