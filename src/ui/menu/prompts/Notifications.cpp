#include "ui/menu/prompts/Notifications.h"

#include "progress/NotificationManager.h"
#include "progress/ProgressManager.h"
#include "services/analytics/AnalyticsKeys.h"
#include "services/analytics/AnalyticsManager.h"

namespace GameFlow {

// The player may have switched them off in the settings before he was asked.
void Notifications::EnableNotifications() {
    ProgressManager::Instance().IsNotificationsPurchased = true;
    NotificationManager::Instance().EnableNotifications();
    SendNotificationPopupEvent(1);
    _isConfirmed = true;
}

void Notifications::SkipNotificationsRequest() {
    if (_isConfirmed)
        return;
    ProgressManager::Instance().IsNotificationsPurchased = true;
    NotificationManager::Instance().DisableNotifications();
    SendNotificationPopupEvent(0);
}

void Notifications::SendNotificationPopupEvent(int value) {
    AnalyticsManager::Instance().SendEvent(AnalyticsKeys::NOTIFICATION_POPUP,
                                           {{AnalyticsKeys::ParametersKeys::VALUE, value}});
}

}
