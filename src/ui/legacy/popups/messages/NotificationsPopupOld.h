#pragma once

#include "ui/legacy/popups/messages/ConfirmationPopupOld.h"
#include "ui/menu/prompts/Notifications.h"

namespace GameFlow {

/// Asks whether the device may notify the player about chests and gifts.
class NotificationsPopupOld : public ConfirmationPopupOld {
    FIELDS(NotificationsPopupOld, ConfirmationPopupOld)

protected:
    void CloseButton_OnClick() override;
    void ExitButton_OnClick() override;  ///< Called when the player has answered "yes".

private:
    Notifications _notifications;
};

}
