#pragma once

#include <functional>
#include <string>

namespace GameFlow {

class DateTime;

/// Hands messages to the phone, which shows them when it is time, even if the game is closed by then.
class LocalNotificationService {
public:
    static void Initialize(const std::function<void()>& onCompleteCallback = {});
    static void RegisterNotificationChannel();

    /// Returns the name by which the message can be taken back. The game gets the data when it is opened by
    /// it.
    static std::string ScheduleLocalNotification(const std::string& title, const std::string& text,
                                                 const DateTime& fireDate,
                                                 const std::string& intentData = {});
    static void ClearNotification(const std::string& identifier);
    static void ClearAllNotifications();

    /// The data of the message by which the player has opened the game, or nothing.
    static const std::string& GetLastNotificationIntent();
};

}
