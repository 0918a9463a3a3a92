/*
 * Covers the Halloween event with its progress bar and missions, and the daily gifts. Event
 * amounts are static values of EventBase and gift days belong to ProgressManager, so tests set
 * them first and then show a template that reads them. The clock is also set by the test, because
 * events and gifts depend on the date. Advance then plays the animations, and the checks look at
 * what was paid, how often, and which window is left. Rewards are the main concern: each test of
 * them guards against paying too early, twice or not at all.
 */
#include "app/ShowTemplate.h"
#include "battle/achievements/AchivementsManager.h"
#include "engine/ui/Rectangle.h"
#include "foundation/kinds/TankType.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "gameflow/GameManager.h"
#include "legacy/toolkit/SpriteProgressBar.h"
#include "progress/ContentManager.h"
#include "progress/EventMissionRewardType.h"
#include "progress/events/EventBase.h"
#include "progress/events/EventsManager.h"
#include "progress/gifts/GiftManager.h"
#include "progress/missions/DailyMissionBase.h"
#include "progress/ProgressManager.h"
#include "progress/RouletteManager.h"
#include "tests/GameTest.h"
#include "tests/TestFolder.h"
#include "ui/legacy/popups/gifts/GUIEventPopupBase.h"
#include "ui/legacy/screens/gifts/GiftScreen.h"
#include "ui/legacy/widgets/gifts/EventDailyMissionOldCell.h"
#include "ui/legacy/widgets/gifts/GiftCell.h"

namespace GameFlow {
namespace {

class GiftsTest : public GameTest {
protected:
    // Sets the clock before the event starts. The target of 10000 is the basis for the numbers in
    // the tests: a reward at 0.5 of the bar means 5000. A failed ASSERT leaves just this helper,
    // not the test that called it.
    void StartHalloween() {
        DateTime::SetNow(DateTime(2030, 10, 25, 12, 0, 0, DateTime::Kind::Utc));
        EventsManager::Instance().StartEventsWithKey("1_221030_291030");
        ASSERT_EQ(EventsManager::Instance().GetCurrentGameEvent().targetTotalCurrencyCount, 10000);
    }

    /// Opens a popup with two rewards of 10 coins, in the middle and at 60 percent of the progress bar. The
    /// bar first shows the amount "shown", and then fills to "currency".
    GUIHalloweenPopup& OpenBar(int shown, int currency) {
        // Events are handed out as const, so the cast is needed to replace the rewards. It must
        // happen before the template is shown, as must the two amounts. The template "Way" is
        // known only after the test has added the folder.
        const EventBase& event = EventsManager::Instance().GetCurrentGameEvent();
        const_cast<EventBase&>(event).intermediateMissionsRewards = {
            {.rewardType = EventMissionRewardType::Coins,
             .rewardValue = 10,
             .barFillForComplete = 0.5f,
             .delayAfterClaim = 2},
            {.rewardType = EventMissionRewardType::Coins,
             .rewardValue = 10,
             .barFillForComplete = 0.6f,
             .delayAfterClaim = 2}};
        EventBase::LastCurrencyValueInProgressBar = shown;
        EventBase::EventCurrency = currency;
        app::ShowTemplate(game, "Way");
        return *game.GetRoot().FindInChildren<GUIHalloweenPopup>();
    }

    /// Opens a popup in which the player has got all rewards but the last one, the tank. The bar fills from
    /// "shown".
    GUIHalloweenPopup& OpenFullBar(int shown) {
        // Starts the event itself, so a test doesn't call StartHalloween as well. The count of 3
        // marks the earlier rewards as paid, which leaves the tank.
        StartHalloween();
        EventBase::CompletedIntermediateEventsCount = 3;
        EventBase::LastCurrencyValueInProgressBar = shown;
        EventBase::EventCurrency = 10000;
        app::ShowTemplate(game, "GUIHalloweenPopup");
        return *game.GetRoot().FindInChildren<GUIHalloweenPopup>();
    }

    ProgressManager& progress = ProgressManager::Instance();
    // A variant of the popup with a fill time of three seconds, which lets the tests calculate
    // when the bar passes a reward.
    TestFolder folder{{{"Way",
                        "base: GUIHalloweenPopup\n"
                        "GUIHalloweenPopup:\n"
                        "    fillTime: 3\n"}}};
};

// The bar goes from 4000 to 7000 in three seconds, 1000 a second, and so reaches the first reward
// at 5000 after one second.
TEST_F(GiftsTest, TheBarPaysOneRewardAfterTheOther) {
    StartHalloween();
    game.templates.AddFolder(folder.path);
    const int before = progress.Coins;
    const GUIHalloweenPopup& popup = OpenBar(4000, 7000);
    // The text shows the final amount from the start, while the bar is still on its way.
    EXPECT_EQ(popup.progressText->GetText(), "7000/10000");
    // The progress bar starts to fill when the popup has appeared.
    const float start = popup.tweensData.front().tween->duration;
    // Looks 0.9 seconds into the filling, just before the first reward, and 12 frames later at 1.1
    // seconds, just after it.
    Advance(int((start + 0.9f) * 60));
    EXPECT_EQ(progress.Coins, before);
    Advance(12);
    EXPECT_EQ(progress.Coins, before + 10);
    // An even fill passes 6000 after two seconds, but the second reward waits for the two seconds
    // of delayAfterClaim that follow the first: 1 + 2 = 3. The checks lie at 2.9 and 3.1 seconds.
    Advance(108);
    EXPECT_EQ(progress.Coins, before + 10);
    Advance(12);
    EXPECT_EQ(progress.Coins, before + 20);
    EXPECT_EQ(popup.progressText->GetText(), "7000/10000");
    EXPECT_EQ(EventBase::LastCurrencyValueInProgressBar, 7000);
    EXPECT_EQ(errors, Lines{});
}

// A reward is due if it lies beyond the amount shown before and not beyond the new one. At 5000 it
// is paid on the way from 4000 to 5000, but not from 5000 to 5500, which also stays short of the
// next one at 6000.
TEST_F(GiftsTest, ARewardExactlyWhereTheBarEndedIsNotPaidAgain) {
    StartHalloween();
    game.templates.AddFolder(folder.path);
    const int before = progress.Coins;
    GUIHalloweenPopup& popup = OpenBar(4000, 5000);
    Advance(400);
    EXPECT_EQ(progress.Coins, before + 10);
    EXPECT_EQ(EventBase::LastCurrencyValueInProgressBar, 5000);
    // The old popup has to be gone before the next one opens, or the search in OpenBar could
    // return it. The frame completes the removal.
    popup.GetOwner().Destroy();
    Advance(1);
    OpenBar(5000, 5500);
    Advance(400);
    EXPECT_EQ(progress.Coins, before + 10);
    EXPECT_EQ(EventBase::LastCurrencyValueInProgressBar, 5500);
}

// The bar has 100 left to fill, and ten seconds cover the filling, the gift and the closing.
TEST_F(GiftsTest, TheFullBarOfHalloweenGivesTheTank) {
    OpenFullBar(9900);
    Advance(600);
    EXPECT_TRUE(ContentManager::Instance().IsAvailableTankForPlay(TankType::Halloween));
    EXPECT_TRUE(EventBase::IsEventCompleted);
    EXPECT_FALSE(game.GetRoot().FindInChildren<GUIHalloweenPopup>()) << "it closes by itself";
    EXPECT_EQ(errors, Lines{});
}

TEST_F(GiftsTest, APopupClosedByThePlayerIsNotClosedAgain) {
    GUIHalloweenPopup& popup = OpenFullBar(9900);
    int closed = 0;
    // Counts how often the popup hides. The counter is a local variable, so the listener is
    // removed at the end of the test.
    popup.OnHide.Add(
        &popup, [&closed](GUIPopup&) { ++closed; });
    const auto hasTank = [] {
        return ContentManager::Instance().IsAvailableTankForPlay(TankType::Halloween);
    };
    // Goes on frame by frame to catch the moment when the tank is given, because the popup later
    // closes by itself. The limit of 600 frames ends the loop if the tank doesn't come.
    for (int frame = 0; frame < 600 && !hasTank(); ++frame)
        Advance(1);
    ASSERT_TRUE(hasTank());
    // Closes the popup ahead of its own closing. The 300 frames after it leave time for a second
    // hide, which would raise the count to 2.
    popup.closeButton->onClick();
    Advance(300);
    EXPECT_TRUE(EventBase::IsEventCompleted);
    EXPECT_EQ(closed, 1);
    popup.OnHide.RemoveAll(&popup);
}

// The bar was already shown as full, so nothing is left to fill and no reward is passed. The tank
// must still come, since the count of paid rewards says that it is missing.
TEST_F(GiftsTest, UnpaidRewardsOfAFullBarArePaidNextTime) {
    OpenFullBar(10000);
    Advance(120);
    EXPECT_TRUE(ContentManager::Instance().IsAvailableTankForPlay(TankType::Halloween));
    EXPECT_TRUE(EventBase::IsEventCompleted);
}

TEST_F(GiftsTest, DuringAnEventMissionsFillTheBar) {
    StartHalloween();
    game.templates.AddFolder(folder.path);
    const GUIHalloweenPopup& popup = OpenBar(0, 0);
    Advance(60);
    auto& cell = *popup.GetOwner().FindInChildren<EventDailyMissionOldCell>();
    DailyMissionBase& mission = *cell.GetDailyMissionBase();
    // Completes the mission, then lets the cell read it again so that its button can be claimed.
    mission.SetValue(mission.GetNecessaryValue());
    cell.SetCell();
    Advance(1);
    // World positions are those of the middle and y points up, so side 1 gives the top edge and -1
    // the bottom edge. The text must end at or above the top of the button.
    const auto getEdge = [](const Component& part, int side) {
        const float height = part.GetOwner().Find<Rectangle>()->GetSize().y;
        return part.GetTransform().GetWorldPosition().y + float(side) * height / 2;
    };
    EXPECT_GE(getEdge(*cell.descriptionLabel, -1), getEdge(*cell.claimButton, 1)) << "Both can be read.";
    const int before = progress.Coins + progress.Gems;
    // The currency starts at 0 and must equal the reward directly after the press, not when the
    // flying pieces arrive. After 240 frames it is still the same, so their arrival adds nothing.
    cell.claimButton->onClick();
    EXPECT_EQ(EventBase::EventCurrency, EventsManager::Instance().GetCurrentGameEvent().rewardForMission)
        << "Also if the game ends while the pieces fly.";
    Advance(240);
    EXPECT_EQ(EventBase::EventCurrency, EventsManager::Instance().GetCurrentGameEvent().rewardForMission);
    // During the event a mission pays into the bar; coins and gems, taken as one sum, stay as they
    // were.
    EXPECT_EQ(progress.Coins + progress.Gems, before);
    EXPECT_EQ(errors, Lines{});
}

TEST_F(GiftsTest, TheNextDayBringsOtherMissionsIntoTheSameWindow) {
    StartHalloween();
    app::ShowTemplate(game, "GUIHalloweenPopup");
    Advance(60);
    auto& popup = *game.GetRoot().FindInChildren<GUIHalloweenPopup>();
    popup.Hide();
    Advance(60);
    // Creates the new missions while the window is hidden. The cells of the old window must then
    // refer to the new mission objects and not to those they showed before.
    AchivementsManager::Instance().CheckMissionGenerator(true);
    Advance(1);
    popup.Show();
    Advance(60);
    for (const auto* cell : popup.GetOwner().FindAllInChildren<EventDailyMissionOldCell>())
        EXPECT_EQ(cell->GetDailyMissionBase(),
                  AchivementsManager::Instance().currentMission[cell->GetCurrentNumber()].Get());
    // Makes sure that the loop above had three cells to check, since it would also pass with none.
    EXPECT_EQ(popup.GetOwner().FindAllInChildren<EventDailyMissionOldCell>().size(), 3);
    EXPECT_EQ(errors, Lines{});
}

TEST_F(GiftsTest, AChestIsOpenedAtOnceAndLeadsToTheMenu) {
    const GiftManager& gifts = GiftManager::Instance();
    for (const char* window : {"GUIHelloweenDailyGiftPopup", "GiftScreen"}) {
        const auto& days = gifts.GetGiftSequence().Info;
        const auto chest = std::ranges::find(days, GiftType::Chest, &GiftInfo::GiftType);
        ASSERT_NE(chest, days.end());
        // Makes the first day with a chest the next gift, with the last one taken yesterday, so
        // that it is due now. This is repeated for each window, because the claim in the first
        // round uses up the day.
        progress.NextGiftNumber() = int(chest - days.begin());
        progress.LastGiftDate() = DateTime::Now().AddDays(-1);
        app::ShowTemplate(game, window);
        Advance(60);
        const auto cells = game.GetRoot().FindAllInChildren<GiftCellBase>();
        (*std::ranges::find_if(cells, &GiftCellBase::IsToday))->claimButton->onClick();
        Advance(120);
        RouletteManager& roulette = RouletteManager::Instance();
        // Reads the type and puts Gold in its place. Otherwise the Free of the first window could
        // make the check for the second one pass.
        EXPECT_EQ(std::exchange(roulette.ChestType, RouletteChestType::Gold), RouletteChestType::Free)
            << window;
        // Takes the callback out before calling it, so it can't run a second time or stay for the
        // next round. It may be empty.
        if (const auto callback = std::exchange(roulette.CallBackAfterScrollEnd, {}))
            callback();
        Advance(60);
        EXPECT_TRUE(game.GetRoot().FindAllInChildren<GiftCell>().empty()) << window;
        // Removes a popup that is still there, so the second window starts without cells of the
        // first.
        if (auto* popup = game.GetRoot().FindInChildren<GUIPopup>())
            popup->GetOwner().Destroy();
        Advance(1);
    }
    EXPECT_EQ(errors, Lines{});
}

// Two rows of four columns make 8 cells. They are filled row by row, so cell 4 begins the second
// row and stands below cell 0.
TEST_F(GiftsTest, ScreenHasRoomForTheDaysThatCome) {
    SequenceFields& sequence = GiftManager::Instance().giftSequence.front();
    sequence.RowsNum = RowsOrColumns3::Two;
    sequence.ColumnsNum = RowsOrColumns5::Four;
    app::ShowTemplate(game, "GiftScreen");
    Advance(60);
    const auto cells = game.GetRoot().FindAllInChildren<GiftCell>();
    ASSERT_EQ(cells.size(), 8);
    EXPECT_EQ(GetMiddle(cells[4]->GetOwner()).x, GetMiddle(cells[0]->GetOwner()).x);
}

TEST_F(GiftsTest, TheBackKeyLeadsFromTheScreenToTheMenu) {
    // The state is set by hand, because showing a template alone doesn't go through the game's
    // states. The key must both close the screen and change the state.
    GameManager::Instance().SetCurrentGameState(GameState::Gift);
    app::ShowTemplate(game, "GiftScreen");
    Advance(60);
    const GiftScreen& screen = *game.GetRoot().FindInChildren<GiftScreen>();
    EXPECT_TRUE(screen.IsOpen());
    PressKey(SDLK_AC_BACK);
    Advance(60);
    EXPECT_FALSE(screen.IsOpen());
    EXPECT_EQ(GameManager::Instance().GetCurrentGameState(), GameState::Menu);
}

TEST_F(GiftsTest, TheGiftOfTodayIsPaidOnce) {
    const GiftManager& gifts = GiftManager::Instance();
    progress.LastGiftDate() = DateTime::Now().AddDays(-1);
    app::ShowTemplate(game, "GiftScreen");
    Advance(60);
    const int today = gifts.GetCurrentGiftNumber();
    const auto cells = game.GetRoot().FindAllInChildren<GiftCell>();
    ASSERT_EQ(std::ssize(cells), std::ssize(gifts.GetGiftSequence().Info));
    // Cells have the same order as the days of the sequence, so the number of today's gift is also
    // the index of its cell.
    GiftCell& cell = *cells[std::size_t(today)];
    ASSERT_TRUE(cell.IsToday());
    ASSERT_EQ(cell.GetGiftInfo().GiftType, GiftType::Coins);
    const int before = progress.Coins;
    cell.claimButton->onClick();
    // Paid at once, without a frame in between. The number moves on by one, which makes this cell
    // neither claimable nor available.
    EXPECT_EQ(progress.Coins, before + cell.GetGiftInfo().RewardValue);
    EXPECT_EQ(gifts.GetCurrentGiftNumber(), today + 1);
    EXPECT_FALSE(cell.claimButton->IsActive());
    EXPECT_FALSE(cell.IsAvailable());
    Advance(60);
    app::ShowTemplate(game, "GiftScreen");
    // The first screen is still there and its cells come first in the search. With 7 days and
    // today at 0, the cell wanted is 7 + 0 + 1 = 8, the second one of the new screen. It is next
    // in turn, but today's gift was already taken, so it has no button yet.
    const GiftCell& next = *game.GetRoot().FindAllInChildren<GiftCell>().at(cells.size() + today + 1);
    EXPECT_TRUE(next.IsToday());
    EXPECT_FALSE(next.claimButton->IsActive()) << "it is not ready";
    EXPECT_EQ(errors, Lines{});
}

}
}
