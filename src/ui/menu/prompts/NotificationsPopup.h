#pragma once

#include "ui/menu/messages/ConfirmationPopup.h"

namespace GameFlow {

class NotificationController;

/// A popup that asks once whether the device may notify the player when something in the game is ready.
class NotificationsPopup : public ConfirmationPopup {
    FIELDS(NotificationsPopup, ConfirmationPopup, buttonCLosePopup, notificationController)

public:
    Ref<SimpleButton> buttonCLosePopup;  ///< Means no, like skipButton.
    Ref<NotificationController> notificationController;

    void OnCreate() override;
};

}
