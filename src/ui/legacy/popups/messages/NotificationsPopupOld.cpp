/*
 * Both answers end in CloseButton_OnClick, so SkipNotificationsRequest also runs after
 * EnableNotifications when the player agrees.
 */
#include "ui/legacy/popups/messages/NotificationsPopupOld.h"

namespace GameFlow {

COMPONENT(NotificationsPopupOld)

void NotificationsPopupOld::CloseButton_OnClick() {
    _notifications.SkipNotificationsRequest();
    Hide();
}

void NotificationsPopupOld::ExitButton_OnClick() {
    _notifications.EnableNotifications();
    CloseButton_OnClick();
}

}
