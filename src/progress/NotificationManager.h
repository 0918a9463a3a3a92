#pragma once

#include "foundation/GameFlow.h"
#include "foundation/Saved.h"
#include "foundation/SingletonComponent.h"
#include "progress/LocalNotificationType.h"

namespace GameFlow {

/// Plans what the phone tells the player while the game is closed, for the next two weeks. The texts change
/// from day to day.
class NotificationManager : public SingletonComponent<NotificationManager> {
    FIELDS(NotificationManager, SingletonComponent<NotificationManager>, dailyTexts, dailyGiftTexts,
           startNotificationText, debugNotificationsText)

public:
    // The titles of the messages, by which those of a kind are found again.
    static constexpr const char* DEBUG_NOTIFICATION_KEY = "Debug notification...";
    static constexpr const char* DAILY_NOTIFICATION_KEY = "Daily notification";
    static constexpr const char* DAILY_GIFT_NOTIFICATION_KEY = "Daily gift ready";
    static constexpr const char* START_EVENT_NOTIFICATION_KEY = "Event is Started";

    // When the daily message comes.
    static constexpr int HOURS = 13;
    static constexpr int MINUTIES = 45;

    // Nobody is woken before the first. Nothing heeds the second yet.
    static constexpr int MIN_NOTIFICATION_HOUR = 10;
    static constexpr int MAX_NOTIFUCATION_HOUR = 23;

    // Keys of texts. Each day has the next one.
    std::vector<std::string> dailyTexts = {"ui.notification.daily.text0", "ui.notification.daily.text1",
                                           "ui.notification.daily.text2", "ui.notification.daily.text3",
                                           "ui.notification.daily.text4"};
    std::vector<std::string> dailyGiftTexts = {
        "ui.notification.dailygift.text0", "ui.notification.dailygift.text1",
        "ui.notification.dailygift.text2", "ui.notification.dailygift.text3",
        "ui.notification.dailygift.text4"};
    std::string startNotificationText = "ui.notification.start.event.text";
    std::vector<std::string> debugNotificationsText = {
        "Debug message"};  ///< Not keys: only developers see them.

    bool IsNotificationsEnabled() const { return _isEnabled; }
    void SetIsNotificationsEnabled(bool isEnabled);
    void EnableNotifications() { SetIsNotificationsEnabled(true); }
    void DisableNotifications();  ///< Also takes back what is planned.

    /// Once a day, when the player is here: other texts, and two weeks from now.
    void RecalculateNotifications();

    /// Plans all kinds anew, because a gift was taken or an event is coming.
    void UpdateNotifications() { UpdateNotifications(IsNotificationsEnabled()); }
    void UpdateNotifications(bool isEnable);
    void RegisterDailyGift();
    void RegisterDailyNotification();
    void RegisterStartEvent();

    /// Plans a kind anew: from the day after that date on, at the same time of day but never in the night.
    /// Those that repeat come on each of the next 14 days; all of that begins so many times, a day later
    /// each.
    void RegisterNotification(LocalNotificationType type, const DateTime& fireDate, int repeatTime,
                              bool isRepeatEveryDay);

    // The same for any title. Without a title or a text nothing is planned.
    void RegisterLocalNotification(const std::string& notificationKey, const std::string& alertBody,
                                   const DateTime& fireDate, bool isRepeatEveryDay);
    void UnregisterLocalNotification(const std::string& notificationKey);

    static std::string ChoseKeyString(LocalNotificationType type);
    std::string ChooseNotificationString(LocalNotificationType type) const;
    static DateTime ChoseDate(const DateTime& date);

    // Which of the texts come next, and since when.
    Saved<int> DailyTextNumber{"notify_daily_text_number"};
    Saved<int> DailyGiftTextNumber{"notify_daily_gift_text_number"};
    Saved<DateTime> LastUpdateDate{"notify_show_count"};

    void OnEnable() override;

private:
    void GameManager_OnGameFocus(bool hasFocus);

    Saved<bool> _isEnabled{"Notification", true};
};

}
