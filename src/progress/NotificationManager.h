#pragma once

#include "foundation/GameFlow.h"
#include "foundation/Saved.h"
#include "foundation/SingletonComponent.h"
#include "progress/LocalNotificationType.h"

namespace GameFlow {

/// Schedules the notifications that the device shows during the next two weeks, if the player doesn't open
/// the game. The texts change from day to day.
class NotificationManager : public SingletonComponent<NotificationManager> {
    FIELDS(NotificationManager, SingletonComponent<NotificationManager>, dailyTexts, dailyGiftTexts,
           startNotificationText, debugNotificationsText)

public:
    // Titles of the notifications. UnregisterLocalNotification finds notifications by their title.
    static constexpr const char* DEBUG_NOTIFICATION_KEY = "Debug notification...";
    static constexpr const char* DAILY_NOTIFICATION_KEY = "Daily notification";
    static constexpr const char* DAILY_GIFT_NOTIFICATION_KEY = "Daily gift ready";
    static constexpr const char* START_EVENT_NOTIFICATION_KEY = "Event is Started";

    // Time of day of the daily notification, in hours and minutes.
    static constexpr int HOURS = 13;
    static constexpr int MINUTIES = 45;

    // The earliest hour of the day for notifications. MAX_NOTIFUCATION_HOUR is never read.
    static constexpr int MIN_NOTIFICATION_HOUR = 10;
    static constexpr int MAX_NOTIFUCATION_HOUR = 23;

    // Keys of the notifications' texts. Each day uses the next text of the list.
    std::vector<std::string> dailyTexts = {"ui.notification.daily.text0", "ui.notification.daily.text1",
                                           "ui.notification.daily.text2", "ui.notification.daily.text3",
                                           "ui.notification.daily.text4"};
    std::vector<std::string> dailyGiftTexts = {
        "ui.notification.dailygift.text0", "ui.notification.dailygift.text1",
        "ui.notification.dailygift.text2", "ui.notification.dailygift.text3",
        "ui.notification.dailygift.text4"};
    std::string startNotificationText = "ui.notification.start.event.text";
    /// The texts (not keys) of notifications that developers send as a test.
    std::vector<std::string> debugNotificationsText = {"Debug message"};

    bool IsNotificationsEnabled() const { return _isEnabled; }
    void SetIsNotificationsEnabled(bool isEnabled);
    void EnableNotifications() { SetIsNotificationsEnabled(true); }
    void DisableNotifications();  ///< Switches notifications off and cancels those that are scheduled.

    /// Once a day, chooses the next texts and schedules all notifications again. After a change of the
    /// device's language, schedules them again with the same texts in the new language.
    void RecalculateNotifications();

    /// Schedules all notifications again, for example when the player has taken a gift.
    void UpdateNotifications() { UpdateNotifications(IsNotificationsEnabled()); }
    void UpdateNotifications(bool isEnable);
    void RegisterDailyGift();
    void RegisterDailyNotification();
    void RegisterStartEvent();

    /// Replaces the scheduled notifications of a type. The new one comes a day after fireDate, at the same
    /// time of day but not before MIN_NOTIFICATION_HOUR. If isRepeatEveryDay is true, there is one on each of
    /// the 14 days after fireDate. If repeatTime is 2, all are scheduled a second time, a day later.
    void RegisterNotification(LocalNotificationType type, const DateTime& fireDate, int repeatTime,
                              bool isRepeatEveryDay);

    /// Like RegisterNotification, for any title and time, without replacing others. Empty texts are ignored.
    void RegisterLocalNotification(const std::string& notificationKey, const std::string& alertBody,
                                   const DateTime& fireDate, bool isRepeatEveryDay);
    void UnregisterLocalNotification(const std::string& notificationKey);

    static std::string ChoseKeyString(LocalNotificationType type);
    std::string ChooseNotificationString(LocalNotificationType type) const;
    static DateTime ChoseDate(const DateTime& date);

    // Indices of the current texts of notifications, and the time when they last changed.
    Saved<int> DailyTextNumber{"notify_daily_text_number"};
    Saved<int> DailyGiftTextNumber{"notify_daily_gift_text_number"};
    Saved<DateTime> LastUpdateDate{"notify_show_count"};

    void OnEnable() override;

private:
    void GameManager_OnGameFocus(bool hasFocus);
    bool HasOtherTexts() const;  ///< Whether the scheduled daily notifications are in another language.

    Saved<bool> _isEnabled{"Notification", true};
};

}
