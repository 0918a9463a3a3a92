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

    /// Schedules a notification, and returns the identifier for ClearNotification.
    static std::string ScheduleLocalNotification(const std::string& title, const std::string& text,
                                                 const DateTime& fireDate,
                                                 const std::string& intentData = {});
    static void ClearNotification(const std::string& identifier);
    static void ClearAllNotifications();

    /// The intentData of the notification that has opened the game, or an empty text. Not called.
    static const std::string& GetLastNotificationIntent();
};

}
