#pragma once

#include <functional>
#include <string>

namespace GameFlow {

class DateTime;

/// Hands notifications over to the device, which shows them at their time, even if the game is closed.
class LocalNotificationService {
public:
    static void Initialize(const std::function<void()>& onCompleteCallback = {});
    static void RegisterNotificationChannel();

    /// Schedules a notification, and returns the identifier that ClearNotification needs. If the player opens
    /// the game with this notification, GetLastNotificationIntent returns intentData.
    static std::string ScheduleLocalNotification(const std::string& title, const std::string& text,
                                                 const DateTime& fireDate,
                                                 const std::string& intentData = {});
    static void ClearNotification(const std::string& identifier);
    static void ClearAllNotifications();

    /// Returns the data of the notification with which the player has opened the game, or an empty text. Not
    /// used.
    static const std::string& GetLastNotificationIntent();
};

}
