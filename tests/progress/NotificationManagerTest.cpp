/*
 * Checks which messages NotificationManager leaves waiting on the device, when they are due and
 * what they say. The tests set a local time, let the manager plan, and read the list back from the
 * device. Planning again replaces the earlier messages of the same kind, so the list keeps its
 * length of fourteen for a daily message.
 */
#include "tests/EngineTest.h"

#include "engine/core/Texts.h"
#include "engine/device/Device.h"
#include "foundation/DateTime.h"
#include "progress/NotificationManager.h"
#include "tools/Folders.h"

namespace GameFlow {

class NotificationManagerTest : public engine::EngineTest {
protected:
    void SetTime(int day, int hour, int minute = 0) {
        DateTime::SetNow(DateTime(2030, 5, day, hour, minute, 0, DateTime::Kind::Local));
    }

    // The waiting messages count seconds from 1970 in UTC, so the local date is converted before
    // the subtraction.
    static long long GetSeconds(int day, int hour, int minute) {
        const DateTime date(2030, 5, day, hour, minute, 0, DateTime::Kind::Local);
        return (long long)(date.ToUtc() - DateTime(1970, 1, 1));
    }

    engine::Texts texts{engine::ContentFolder / "texts"};
    engine::Device device;
    NotificationManager& notifications = NotificationManager::Instance();
};

TEST_F(NotificationManagerTest, SchedulesTwoWeeksAndChangesTheTextOnceADay) {
    SetTime(1, 14);
    notifications.RecalculateNotifications();
    const auto first = device.notices.GetPending();
    ASSERT_EQ(first.size(), 14u);
    // At 14:00 the time 13:45 has already passed, so the fourteen days run from the 2nd to the
    // 15th.
    EXPECT_EQ(first.front().time, GetSeconds(2, 13, 45));
    EXPECT_EQ(first.back().time, GetSeconds(15, 13, 45));

    // The text was chosen on the 1st at 14:00. One minute less than a day later it stays, and one
    // minute after a full day it changes.
    SetTime(2, 13, 59);
    notifications.RecalculateNotifications();
    EXPECT_EQ(device.notices.GetPending().front().text, first.front().text);
    SetTime(2, 14, 1);
    notifications.RecalculateNotifications();
    EXPECT_EQ(device.notices.GetPending().size(), 14u);
    EXPECT_NE(device.notices.GetPending().front().text, first.front().text);
}

TEST_F(NotificationManagerTest, ScheduledMessagesFollowTheLanguage) {
    SetTime(1, 14);
    notifications.RecalculateNotifications();
    texts.SetLanguage("de");
    // Only an hour has passed, so the message is still the first text, now in German.
    SetTime(1, 15);
    notifications.RecalculateNotifications();
    const auto pending = device.notices.GetPending();
    ASSERT_EQ(pending.size(), 14u);
    EXPECT_EQ(pending.front().text, texts.GetTable("de").at("ui.notification.daily.text1"));
}

TEST_F(NotificationManagerTest, SchedulesNoMessageAtNight) {
    SetTime(1, 9);
    // 8:30 is too early, so the message of the next day moves to 10:00 and loses its seconds. The
    // 12:15 below stays as it is.
    notifications.RegisterNotification(LocalNotificationType::DailyGift,
                                       DateTime(2030, 5, 1, 8, 30, 25, DateTime::Kind::Local), 1, true);
    EXPECT_EQ(device.notices.GetPending().front().time, GetSeconds(2, 10, 0));
    notifications.RegisterNotification(LocalNotificationType::DailyGift,
                                       DateTime(2030, 5, 1, 12, 15, 0, DateTime::Kind::Local), 1, true);
    EXPECT_EQ(device.notices.GetPending().front().time, GetSeconds(2, 12, 15));
    // The second call has replaced the first plan instead of adding to it.
    EXPECT_EQ(device.notices.GetPending().size(), 14u);
}

TEST_F(NotificationManagerTest, SchedulesAndCancelsMessagesWithAnyTitle) {
    SetTime(1, 14);
    const DateTime date(2030, 5, 1, 15, 0, 0, DateTime::Kind::Local);
    notifications.RegisterNotification(LocalNotificationType::Debug, date, 3, false);
    notifications.RegisterLocalNotification("Tea", "is ready", date, false);
    notifications.RegisterLocalNotification("Nothing to say", "", date, true);
    const auto planned = device.notices.GetPending();
    // Three debug messages and Tea make four, since a message with an empty text isn't scheduled.
    // The third debug message falls on the 4th.
    ASSERT_EQ(planned.size(), 4u);
    EXPECT_EQ(planned[2].time, GetSeconds(4, 15, 0));
    EXPECT_EQ(planned[2].text, "Debug message");
    notifications.UnregisterLocalNotification(NotificationManager::DEBUG_NOTIFICATION_KEY);
    ASSERT_EQ(device.notices.GetPending().size(), 1u);
    EXPECT_EQ(device.notices.GetPending().front().title, "Tea");
}

TEST_F(NotificationManagerTest, SchedulesNothingWhileMessagesAreSwitchedOff) {
    SetTime(1, 14);
    notifications.RecalculateNotifications();
    notifications.DisableNotifications();
    EXPECT_TRUE(device.notices.GetPending().empty());
    SetTime(5, 14);
    // Planning while messages are off must not fill the list again. Switching them on plans at
    // once, without another call.
    notifications.RecalculateNotifications();
    EXPECT_TRUE(device.notices.GetPending().empty());
    notifications.EnableNotifications();
    EXPECT_EQ(device.notices.GetPending().size(), 14u);
}

}
