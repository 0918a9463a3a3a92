/*
 * Checks how EventsManager reads a key, decides whether its event runs and handles the event's
 * currency. A key holds the event's number, its first day and its last day, both as day, month and
 * year: 1_221030_291030 goes from 22 to 29 October 2030. The clock has to be set before
 * StartEventsWithKey, because the call judges the key by the current time.
 */
#include "foundation/DateTime.h"
#include "progress/events/EventBase.h"
#include "progress/events/EventsManager.h"
#include "progress/ProgressManager.h"
#include "tests/GameTest.h"

namespace GameFlow {

using EventsManagerTest = GameTest;

TEST_F(EventsManagerTest, AnEventEndsAtTheBeginningOfItsLastDay) {
    EventsManager& events = EventsManager::Instance();
    struct Case {
        const char* key;
        int day;
        int hour;
        bool isRunning;
    };
    // The last day itself is outside: the 28th at 23:00 still runs, the 29th at noon doesn't.
    // Number 0 means the default event even between its dates.
    for (const Case& test : {Case{"1_221030_291030", 21, 23, false}, Case{"1_221030_291030", 22, 1, true},
                             Case{"1_221030_291030", 28, 23, true}, Case{"1_221030_291030", 29, 12, false},
                             Case{"0_221030_291030", 25, 12, false}}) {
        DateTime::SetNow(DateTime(2030, 10, test.day, test.hour, 0, 0, DateTime::Kind::Utc));
        events.StartEventsWithKey(test.key);
        EXPECT_EQ(events.IsDefaultEvent(), !test.isRunning) << test.key << " " << test.day;
    }
    EXPECT_EQ(errors, Lines{});

    // Invalid keys start no new event.
    const DateTime start = events.GetEventStartDate();
    // The first key has no end, the second has no number, and 31 February and month 13 don't
    // exist. Three of the four leave an error.
    for (const char* key : {"1_221030", "x_221030_291030", "1_310230_291030", "1_221330_291030"})
        events.StartEventsWithKey(key);
    EXPECT_EQ(events.GetEventStartDate(), start);
    EXPECT_EQ(errors.size(), 3u);
}

TEST_F(EventsManagerTest, AnEventWithAWrongDateNeitherRunsNorIsAnnounced) {
    DateTime::SetNow(DateTime(2030, 10, 25, 12, 0, 0, DateTime::Kind::Utc));
    EventsManager& events = EventsManager::Instance();
    // 31 November and 32 October don't exist, and the last event would end before it starts. All
    // three starts are written as later than the 25th, so a start date before now shows that the
    // key wasn't taken over.
    for (const char* key : {"1_311130_291230", "1_261030_321030", "1_261030_241030"}) {
        events.StartEventsWithKey(key);
        EXPECT_TRUE(events.IsDefaultEvent()) << key;
        EXPECT_LT(events.GetEventStartDate(), DateTime::Now()) << key;
        EXPECT_FALSE(EventBase::IsStartNotificationRegistered) << key;
    }
    EXPECT_EQ(errors.size(), 3u);
}

TEST_F(EventsManagerTest, PaysCoinsAboveTheTargetAndStartsTheNextEventAtZero) {
    DateTime::SetNow(DateTime(2030, 10, 25, 12, 0, 0, DateTime::Kind::Utc));
    EventsManager& events = EventsManager::Instance();
    events.StartEventsWithKey("1_221030_291030");
    EventBase::EventCurrency = 9800;
    // 9800 + 300 is 100 above the target of 10000. The currency stops there and the excess turns
    // into 1000 coins, ten for each.
    events.GetCurrentGameEvent().AddCurency(300, "mission", "mission");
    EXPECT_EQ(EventBase::EventCurrency, 10000);
    EXPECT_EQ(ProgressManager::Instance().Coins, 1000);
    events.OnEventCompleted(GameEventType::Halloween);
    EXPECT_TRUE(EventBase::IsEventCompleted);
    DateTime::SetNow(DateTime(2030, 11, 25, 12, 0, 0, DateTime::Kind::Utc));
    // The key's dates have passed by now, yet starting it still clears the static currency and
    // completion flag.
    events.StartEventsWithKey("1_221030_291030");
    EXPECT_EQ(EventBase::EventCurrency, 0);
    EXPECT_FALSE(EventBase::IsEventCompleted);
}

}
