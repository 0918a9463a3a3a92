/*
 * Checks when GiftManager offers a gift, which gift it is and what claiming it pays. The fixture
 * fixes the clock at nine o'clock on 1 May 2030 and fetches the manager. The tests then move the
 * clock or the gift number, and Claim sends the current gift through EventsDispatcher. After that
 * the payment shows in ProgressManager and the next number in GiftManager.
 */
#include "foundation/EventsDispatcher.h"
#include "progress/events/EventBase.h"
#include "progress/events/EventsManager.h"
#include "progress/gifts/GiftManager.h"
#include "progress/ProgressManager.h"
#include "progress/ProposalManager.h"
#include "tests/GameTest.h"

namespace GameFlow {

class GiftManagerTest : public GameTest {
protected:
    static void SetTime(int year, int day, int hour, int minute = 0) {
        DateTime::SetNow(DateTime(year, 5, day, hour, minute, 0, DateTime::Kind::Local));
    }

    /// Takes today's gift, as the window with the gifts does.
    void Claim() {
        // The gift is read before the event is raised, because the claim moves the current number
        // on.
        const GiftInfo gift = gifts->GetGiftInfoByIndex(gifts->GetCurrentGiftNumber());
        EventsDispatcher::Instance().CallGiftClaimed(gift);
    }

    // The clock must be set before the manager is fetched: the first gift is due six hours after
    // nine, at 15:00.
    GiftManager* gifts = [] {
        SetTime(2030, 1, 9);
        return &GiftManager::Instance();
    }();
    ProgressManager& progress = ProgressManager::Instance();
};

TEST_F(GiftManagerTest, GivesTheFirstGiftAfterSixHoursAndThenOneADay) {
    SetTime(2030, 1, 14, 59);
    EXPECT_FALSE(gifts->IsGiftAvailable());
    SetTime(2030, 1, 15, 1);
    EXPECT_TRUE(gifts->IsGiftAvailable());
    Claim();
    EXPECT_EQ(progress.Coins, 100);
    EXPECT_FALSE(gifts->IsGiftAvailable());
    SetTime(2030, 2, 15);
    EXPECT_FALSE(gifts->IsGiftAvailable());
    // The first gift was claimed at 15:01, so a day later 15:00 is too early and 15:02 is late
    // enough.
    SetTime(2030, 2, 15, 2);
    EXPECT_TRUE(gifts->IsGiftAvailable());
    Claim();
    EXPECT_EQ(progress.Gems, 5);
    EXPECT_TRUE(ProposalManager::Instance().IsNotificationPopupNeedShow)
        << "the second gift leads to the question about messages";
}

TEST_F(GiftManagerTest, StartsAgainAfterFifteenGifts) {
    gifts->SetCurrentGiftNumber(14);
    // Numbers run from 0 to 14, so number 14 is the fifteenth gift and 0 follows it.
    Claim();
    EXPECT_EQ(gifts->GetCurrentGiftNumber(), 0);
}

TEST_F(GiftManagerTest, AnEventHasItsOwnGiftsAndTheUsualOnesGoOnAfterwards) {
    // This is the place among the usual gifts, which has to come back unchanged after the event.
    gifts->SetCurrentGiftNumber(7);
    gifts->giftSequence.resize(1);  // Keeps only the usual gifts.
    gifts->giftSequence.push_back(
        {GameEventType::Halloween, {{GiftType::Coins, 10, {"coins-1"}}, {GiftType::Coins, 20, {"coins-1"}}}});
    EventsManager& events = EventsManager::Instance();
    SetTime(2030, 3, 12);
    events.StartEventsWithKey("1_010530_310530");
    // Must be set before the number below, so that -1 goes to the event's own gifts and doesn't
    // overwrite the usual 7.
    const_cast<EventBase&>(events.GetCurrentGameEvent()).hasOwnDailyGift = true;
    gifts->SetCurrentGiftNumber(-1);  // A damaged number counts as that of the first gift.
    // These are totals: 10 after the first gift, then 10 + 20 = 30.
    for (const int coins : {10, 30}) {
        EXPECT_TRUE(gifts->IsGiftAvailable());
        Claim();
        EXPECT_EQ(progress.Coins, coins);
        // A little more than the one day that has to pass between two gifts.
        DateTime::SetNow(DateTime::Now().AddDays(1.1));
    }
    EXPECT_FALSE(gifts->IsGiftAvailable()) << "the event has no more gifts";
    events.StartEventsWithKey("0_010530_310530");
    EXPECT_EQ(gifts->GetCurrentGiftNumber(), 7);
    EXPECT_TRUE(gifts->IsGiftAvailable());
    events.StartEventsWithKey("1_010530_310530");
    EXPECT_EQ(gifts->GetCurrentGiftNumber(), 0) << "the next event begins with its first gift";
}

TEST_F(GiftManagerTest, EveryGiftIsPaidInCoinsIfNothingIsLeftToUpgrade) {
    // At level 6 an opened weapon has nothing left to upgrade.
    for (const WeaponType type : progress.GetOpenedWeapons())
        progress.SetWeaponInfo(type, 6, 0);
    for (const int number : {1, 2}) {  // Gift 1 is five gems, gift 2 is a chest.
        gifts->SetCurrentGiftNumber(number);
        EXPECT_EQ(gifts->GetGiftInfoByIndex(number).GiftType, GiftType::Coins) << "the window shows coins";
        Claim();
        EXPECT_EQ(progress.Gems, 0);
        // Five gems become 5 coins and the chest becomes 100, so the total is 5 and then 105.
        // Claim doesn't ask IsGiftAvailable, so both gifts can be taken without moving the clock.
        EXPECT_EQ(progress.Coins, number == 1 ? 5 : 105);
    }
}
}
