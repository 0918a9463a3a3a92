/*
 * Turns the player's answer into a progress flag, a report and the state of notifications. A yes
 * is kept in _isConfirmed, so that a later skip doesn't undo it.
 */
#include "ui/menu/prompts/Notifications.h"

#include "progress/NotificationManager.h"
#include "progress/ProgressManager.h"
#include "services/analytics/AnalyticsKeys.h"
#include "services/analytics/AnalyticsManager.h"

namespace GameFlow {

void Notifications::EnableNotifications() {
    ProgressManager::Instance().IsNotificationsPurchased = true;
    SendNotificationPopupEvent(1);
    _isConfirmed = true;
}

void Notifications::SkipNotificationsRequest() {
    ProgressManager::Instance().IsNotificationsPurchased = true;
    // Yes followed by closing reports just 1 and enables notifications. Closing without a yes
    // disables them and reports 0.
    if (_isConfirmed)
        return NotificationManager::Instance().EnableNotifications();
    NotificationManager::Instance().DisableNotifications();
    SendNotificationPopupEvent(0);
}

void Notifications::SendNotificationPopupEvent(int value) {
    AnalyticsManager::Instance().SendEvent(AnalyticsKeys::NOTIFICATION_POPUP,
                                           {{AnalyticsKeys::ParametersKeys::VALUE, value}});
}

}
