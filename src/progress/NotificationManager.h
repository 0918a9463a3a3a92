#pragma once

#include "foundation/GameFlow.h"
#include "foundation/Saved.h"
#include "foundation/SingletonComponent.h"
#include "progress/LocalNotificationType.h"

namespace GameFlow {

/// Plans what the phone tells the player while the game is closed, for the next two weeks. The texts change
/// from day to day.
class NotificationManager : public SingletonComponent<NotificationManager> {
    FIELDS(NotificationManager, SingletonComponent<NotificationManager>)

public:
    bool IsNotificationsEnabled() const { return _isEnabled; }
    void EnableNotifications();
    void DisableNotifications();  ///< Also takes back what is planned.

    /// Once a day, when the player is here: other texts, and two weeks from now.
    void RecalculateNotifications();

    /// Plans all kinds anew, because a gift was taken or an event is coming.
    void UpdateNotifications();
    void RegisterDailyGift();
    void RegisterDailyNotification();
    void RegisterStartEvent();

    /// Plans a kind anew: from the day after that date on, at the same time of day but never in the night.
    void RegisterNotification(LocalNotificationType type, const DateTime& fireDate, bool isRepeatEveryDay);
    void UnregisterLocalNotification(LocalNotificationType type);

    // Which of the texts come next, and since when.
    Saved<int> DailyTextNumber{"notify_daily_text_number"};
    Saved<int> DailyGiftTextNumber{"notify_daily_gift_text_number"};
    Saved<DateTime> LastUpdateDate{"notify_show_count"};

    void OnEnable() override;
    void OnDisable() override;

private:
    void GameManager_OnGameFocus(bool hasFocus);
    std::string ChooseNotificationString(LocalNotificationType type) const;

    Saved<bool> _isEnabled{"Notification", true};
};

}
