/*
 * Moves the clock and the time zone of the device and checks what is left of the pauses for gifts,
 * chests, cards, tournaments and missions. The constructor fixes the zone and the time and starts
 * the pauses. A test then changes the clock, calls ComeBack so that the managers notice it, and
 * compares the remaining times. The zone belongs to the whole process, so it has to be set before
 * local times are made and reset at the end.
 */
#include "battle/achievements/AchivementsManager.h"
#include "foundation/EventsDispatcher.h"
#include "gameflow/GameManager.h"
#include "progress/CardsManager.h"
#include "progress/gifts/GiftManager.h"
#include "progress/missions/DailyMissionBase.h"
#include "progress/ProgressManager.h"
#include "progress/ProposalManager.h"
#include "tests/GameTest.h"

#include <cstdlib>
#include <ctime>

namespace GameFlow {
namespace {

/// Changes the clock of the device while the player is away, and checks waiting times such as for a chest.
class ClockTest : public GameTest {
protected:
    ClockTest() {
        // Must come before SetNow, since the local noon below is a different moment in another
        // zone.
        SetZone("UTC0");
        DateTime::SetNow(DateTime(2030, 5, 1, 12, 0, 0, DateTime::Kind::Local));
        ProposalManager::Instance();
        AchivementsManager::Instance().CheckMissionGenerator(true);
        progress.SetBattleCount(5);
        TakeGift();
        StartAll();
    }
    ~ClockTest() override { SetZone(""); }

    static void SetZone(const char* zone) {
        setenv("TZ", zone, 1);
        // Makes the C library read the changed variable; without it, local times could still
        // follow the old zone.
        tzset();
    }

    void TakeGift() {
        // Raises the event of a claimed gift directly, so no window has to be open.
        EventsDispatcher::Instance().CallGiftClaimed(gifts.GetGiftInfoByIndex(gifts.GetCurrentGiftNumber()));
    }

    /// Starts the waiting times after a free chest, after tournaments and until the next cards.
    void StartAll() {
        progress.LastTimerChestNumber = 1;
        progress.LastTimerChestDate = DateTime::Now();
        for (int cup = 1; cup <= 3; ++cup)
            progress.SetLastDateTournament(DateTime::Now(), cup);
        cards.GenerateNewCards();
    }

    void ComeBack() {
        GameManager::OnGameReturned();
        Advance(70);
    }

    void ExpectNoOddWaits(const std::string& when) {
        // One second is added for rounding and for frames drawn meanwhile: a free chest may show
        // up to 361 seconds.
        const auto expectWithin = [&](const char* what, double seconds, double longest) {
            EXPECT_GE(seconds, 0) << what << ", " << when;
            EXPECT_LE(seconds, longest + 1) << what << ", " << when;
        };
        const double cup = progress.GetTimeFromLevelTournament(1);
        expectWithin("gift", gifts.GetGiftTimeNeed(), 86400);
        expectWithin("free chest", ProposalManager::Instance().GetTimerChestTimeNeed(), 360);
        expectWithin("cards", cards.GetCurrentCardsTimerInSeconds(), 4 * 3600);
        expectWithin("cup", ProposalManager::GetTimeNeed(cup, progress.GetLastDateTournament(1)), cup);
        expectWithin("missions", missions.GetResetTournamentTimeNeed(missions.LastMissionGenerateDateTime),
                     86400);
        expectWithin("missions since", DateTime::Now() - missions.LastMissionGenerateDateTime, 86400);
        EXPECT_EQ(missions.currentMission.size(), 3u) << when;
    }

    ProgressManager& progress = ProgressManager::Instance();
    GiftManager& gifts = GiftManager::Instance();
    CardsManager& cards = CardsManager::Instance();
    AchivementsManager& missions = AchivementsManager::Instance();
};

TEST_F(ClockTest, TravellingAndLongAbsencesNeverMakeAPauseLonger) {
    struct Case {
        const char* what;
        double days;
        const char* zone;
    };
    // In these zone names the sign is reversed: JST-9 is nine hours ahead of UTC and HST10 ten
    // hours behind. At noon in UTC the clock shows 21:00 in Tokyo and 2:00 of the same day in
    // Honolulu.
    for (const Case& change : {Case{"to Tokyo", 0, "JST-9"}, Case{"to Honolulu", 0, "HST10"},
                               Case{"a day without play", 1, "HST10"}, Case{"a year later", 365, "UTC0"}}) {
        DateTime::SetNow(DateTime::Now().AddDays(change.days));
        SetZone(change.zone);
        ComeBack();
        ExpectNoOddWaits(change.what);
        if (gifts.IsGiftAvailable())
            TakeGift();
        // Starts the pauses again, so that the next change of the clock meets running ones.
        StartAll();
    }
    EXPECT_EQ(errors, Lines{});
}

TEST_F(ClockTest, APauseThatBeganInTheFutureLastsUntilThen) {
    constexpr double Year = 365 * 86400;
    // The pauses began at the old time, which now lies a year ahead.
    DateTime::SetNow(DateTime::Now().AddSeconds(-Year));
    ComeBack();
    // The wait until the recorded start is added to the pause itself: 31536000 + 86400 seconds for
    // the gift.
    EXPECT_NEAR(gifts.GetGiftTimeNeed(), Year + 86400, 10);
    EXPECT_NEAR(ProposalManager::Instance().GetTimerChestTimeNeed(), Year + 360, 10);
    EXPECT_NEAR(cards.GetCurrentCardsTimerInSeconds(), Year + 4 * 3600, 10);
    EXPECT_FALSE(progress.IsAvailableTournament(1));
    EXPECT_GT(missions.LastMissionGenerateDateTime.Get(), DateTime::Now()) << "there are no new missions";
    // This is two days after the original time, so even the pauses of one day are over.
    DateTime::SetNow(DateTime::Now().AddSeconds(Year + 2 * 86400));
    ComeBack();
    EXPECT_TRUE(gifts.IsGiftAvailable());
    EXPECT_TRUE(progress.IsAvailableTournament(1));
    EXPECT_EQ(errors, Lines{});
}

TEST_F(ClockTest, ThereIsOneGiftForEachDay) {
    int taken = 0;
    for (int hour = 0; hour < 10 * 24; ++hour) {
        DateTime::SetNow(DateTime::Now().AddHours(1));
        ComeBack();
        if (!gifts.IsGiftAvailable())
            continue;
        TakeGift();
        ++taken;
        EXPECT_FALSE(gifts.IsGiftAvailable());
    }
    // The constructor has taken a gift at noon of the first day, so 240 hours bring nine or ten
    // more, depending on the hour at which a new one comes.
    EXPECT_GE(taken, 9);
    EXPECT_LE(taken, 10);
}

// New missions come at two o'clock, which the clock shows twice on a flight to the west.
TEST_F(ClockTest, TravellingKeepsFinishedMissions) {
    DailyMissionBase& mission = *missions.currentMission.at(0);
    missions.UpdateMission(mission.type, mission.GetNecessaryValue(), false);
    for (const char* zone : {"JST-9", "UTC0", "HST10"}) {
        SetZone(zone);
        ComeBack();
        // The address shows whether the mission was replaced: a new one of the same type would
        // lack the finished progress.
        ASSERT_EQ(missions.currentMission.at(0).Get(), &mission) << zone;
        EXPECT_TRUE(missions.ShouldMissionNotification());
    }
}

}
}
