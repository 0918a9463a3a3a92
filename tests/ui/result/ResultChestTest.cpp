/*
 * Runs the result screen after a match: the coins paid, the progress towards a chest and the ways
 * back to the menu. The tests first set the player's progress or the last level, then enter the
 * result state and let time pass until the coins or the chest have arrived. Progress, journal and
 * game state live on through the rounds of a loop, so the loops put back what they compare or run
 * in an order in which older values do no harm.
 */
#include "battle/Level.h"
#include "devtools/DebugMatch.h"
#include "engine/device/Journal.h"
#include "foundation/DateTime.h"
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/ResultScreenType.h"
#include "foundation/kinds/TankType.h"
#include "foundation/LocalizationManager.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "foundation/windows/layout/TextWithScaledBackground.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/GameManager.h"
#include "gameflow/GUIScreenManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ChestsType.h"
#include "progress/events/EventBase.h"
#include "progress/events/EventsManager.h"
#include "progress/ProgressManager.h"
#include "progress/RouletteManager.h"
#include "progress/TournamentCell.h"
#include "services/analytics/AnalyticsKeys.h"
#include "tests/GameTest.h"
#include "ui/menu/currency/SoftCurrencyCounter.h"
#include "ui/result/ResultChestPanel.h"
#include "ui/result/ResultPopup.h"
#include "ui/result/TournamentResultPanel.h"

namespace GameFlow {
namespace {

class ResultChestTest : public GameTest {
protected:
    ResultChestTest() {
        Journal::Clear();
        // At a chest of the story, no window opens by itself in the menu and covers the next result.
        progress.MapLevel = 6;
    }

    /// Opens the result of a match that was won.
    ResultPopup& Show() {
        // Goes through Game first, so that Result is entered anew even if the previous round of a
        // test ended there.
        GameManager::Instance().SetCurrentGameState(GameState::Game);
        GameManager::Instance().SetCurrentGameState(GameState::Result);
        ResultPopup& result = UiManager::Instance().Get<ResultPopup>();
        Advance(10);
        return result;
    }

    // Looks for a part of a line in everything journalled since the last Clear, so an older entry
    // counts as well.
    bool HasReported(const std::string& word) const {
        for (const std::string& line : Journal::GetLines())
            if (line.find(word) != std::string::npos)
                return true;
        return false;
    }

    // Creates the GUIScreenManager, which opens the windows of chests.
    GUIScreenManager& screens = GUIScreenManager::Instance();
    ProgressManager& progress = ProgressManager::Instance();
};

// The prize is cards, which are shown in a window of their own. The menu opens when that window closes.
TEST_F(ResultChestTest, TheChestCanBeOpenedAfterThreeVictories) {
    RouletteManager& roulette = RouletteManager::Instance();
    // The comparison gives 1 or 0, so Weapon5 gets a weight of 1 and all other prizes get 0 and
    // can't be drawn.
    for (RouletteInfo& info : roulette.infosByType)
        for (std::size_t i = 0; i < info.weights.size(); ++i)
            info.weights[i] = roulette.rewardsTypes[i] == RouletteRewardType::Weapon5;
    progress.SetBattleCount(5);
    // The chest needs 3 victories, but a player who has skipped it can have more.
    for (const int wins : {2, 4}) {
        const bool isReached = wins > 2;
        progress.BattleCountWithSubscribtion = wins;
        ResultPopup& result = Show();
        const ResultChestPanel& chest = *result.chest;
        // Two wins fill 2/3 of the bar, about 0.67. Four wins would be 1.33 and are cut to 1,
        // while the label keeps the real number, 4/3.
        EXPECT_NEAR(chest.resultProgressbar->GetShare(), std::min(1.0f, float(wins) / 3), 0.01);
        EXPECT_EQ(chest.battlesCountLabel->GetOwner().Find<Text>()->GetText(),
                  isReached ? "4/3 wins" : "2/3 wins");
        EXPECT_EQ(chest.chestReachedPanel->IsActiveSelf(), isReached);
        EXPECT_EQ(result.progressNextButton->GetOwner().IsActiveSelf(), !isReached);
        EXPECT_FALSE(chest.chestSkeletonGraphic->GetOwner().IsActiveSelf()) << "the coins come first";
        const SceneObject& open = chest.progressOpenChestButton->GetOwner();
        EXPECT_FALSE(open.IsActiveInHierarchy()) << "there is no chest yet";
        Advance(230);
        EXPECT_TRUE(chest.chestSkeletonGraphic->GetOwner().IsActiveSelf());
        EXPECT_EQ(open.IsActiveInHierarchy(), isReached);

        // The handler is called directly, although the button is hidden at 2 wins: then it must
        // neither report nor use up anything. At 4 wins the count falls to 0, not to 1. The round
        // with 2 wins has to come first, because the journal isn't cleared in between.
        chest.progressOpenChestButton->onClick();
        EXPECT_EQ(HasReported("OpenChest"), isReached);
        EXPECT_EQ(progress.BattleCountWithSubscribtion, isReached ? 0 : 2);
    }
    EXPECT_EQ(roulette.ChestType, RouletteChestType::Ad) << "this chest holds more than a free one";
    // Waits at most 1500 frames, 25 seconds at 60 per second, and stops as soon as the menu is
    // there.
    for (int frame = 0; frame < 1500 && GameManager::Instance().GetCurrentGameState() != GameState::Menu;
         ++frame)
        game.loop.Advance(1 / 60.0);
    EXPECT_EQ(GameManager::Instance().GetCurrentGameState(), GameState::Menu);
    EXPECT_EQ(errors, Lines{});
}

TEST_F(ResultChestTest, SkippingAChestShowsAnAdvertisementFromTheFifthBattleOn) {
    struct Case {
        int battles;
        int wins;
        bool hasSkip;
        bool hasAdvertisement;
    };
    // The first case has enough battles for an advertisement but no chest to skip; the other two
    // lie on both sides of the limit, with 5 and 4 battles.
    for (const Case& test : {Case{9, 2, false, false}, Case{5, 3, true, true}, Case{4, 3, true, false}}) {
        progress.SetBattleCount(test.battles);
        progress.BattleCountWithSubscribtion = test.wins;
        const ResultPopup& result = Show();
        Advance(430);
        ASSERT_EQ(result.progressNextButton->IsActive(), !test.hasSkip) << test.battles;
        ASSERT_EQ(result.chest->skipButton->IsActive(), test.hasSkip) << test.battles;
        // Drops what opening the result reported, so that a hit below comes from the tap.
        Journal::Clear();
        Tap(GetMiddle((test.hasSkip ? result.chest->skipButton : result.progressNextButton)->GetOwner()));
        Advance(90);
        EXPECT_EQ(GameManager::Instance().GetCurrentGameState(), GameState::Menu);
        EXPECT_EQ(HasReported(AnalyticsKeys::INTERSTITIAL_TIME), test.hasAdvertisement) << test.battles;
        EXPECT_EQ(progress.BattleCountWithSubscribtion, test.wins) << "the chest is still there next time";
    }
}

TEST_F(ResultChestTest, TheBackKeyLeadsToTheMenuUnlessAChestHasToBeOpened) {
    progress.SetBattleCount(9);
    // With 3 wins a chest is waiting and the key changes nothing, which leaves the game in Result;
    // Show copes with that in the next round.
    for (const int wins : {3, 2}) {
        progress.BattleCountWithSubscribtion = wins;
        Show();
        PressKey(SDLK_AC_BACK);
        EXPECT_EQ(GameManager::Instance().GetCurrentGameState(),
                  wins == 3 ? GameState::Result : GameState::Menu);
    }
}

TEST_F(ResultChestTest, TheTankOnTheMapDrivesAgainAfterEachMatch) {
    progress.SetBattleCount(9);
    progress.MapLevel = 8;
    for (const LevelType type : {LevelType::LevelTournament, LevelType::OneVsOneLevel, LevelType::Multiplayer,
                                 LevelType::StoryLevel}) {
        // Put back in each round, or the 7 from the round before would satisfy the check. Showing
        // the result has to set the number to one below MapLevel, 8 - 1 = 7.
        progress.PreviousStoryModeLevelNumber = 8;
        LevelManager::Instance().LastLevelType = type;
        const ResultPopup& result = Show();
        EXPECT_EQ(progress.PreviousStoryModeLevelNumber, 7) << NameOf(type);
        result.progressNextButton->onClick();
        EXPECT_EQ(GameManager::Instance().GetCurrentGameState(), GameState::Menu) << "the menu opens at once";
    }
}

TEST_F(ResultChestTest, TheCounterShowsNewCoinsAfterTheirFlight) {
    // The largest amount with nine digits, so the payment also adds a digit and a separator to the
    // text.
    progress.Coins = 999'999'999;
    const SceneObject& purse = Show().GetOwner().FindInChildren<SoftCurrencyCounter>()->GetOwner();
    const Text& amount = *purse.FindChild("Amount")->Find<Text>();
    EXPECT_EQ(amount.GetText(), "999,999,999");
    Advance(400);
    EXPECT_GT(progress.Coins, 999'999'999);
    EXPECT_EQ(amount.GetText(), LocalizationManager::FormatAmount(progress.Coins));
}

TEST_F(ResultChestTest, AVictoryPaysMoreThanADefeatAndAnEventItsOwnCoins) {
    DateTime::SetNow(DateTime(2030, 5, 3, 12, 0, 0, DateTime::Kind::Local));
    EventsManager& events = EventsManager::Instance();
    for (const bool isEvent : {false, true}) {
        events.StartEventsWithKey(isEvent ? "1_010530_310530" : "0_010530_310530");
        // The reward becomes 500 so that it can't be mistaken for the usual 120.
        if (isEvent)
            const_cast<EventBase&>(events.GetCurrentGameEvent()).rewardForWin = 500;
        for (const ResultScreenType result : {ResultScreenType::Win, ResultScreenType::Defeat}) {
            Level& match = DebugMatch::Start(LevelType::VsAILevel, TankType::Abrams, TankType::AbramsEnemy);
            match.resultType = result;
            const int before = progress.Coins;
            GameManager::Instance().SetCurrentGameState(GameState::Result);
            // Two steps are enough: the coins are credited when the result opens, not after their
            // flight. A win pays 120, or 500 during the event, and a defeat 60 in both cases.
            Advance(2);
            EXPECT_EQ(progress.Coins - before, result == ResultScreenType::Defeat ? 60 : isEvent ? 500 : 120);
            DebugMatch::End();
            Advance(60);
        }
    }
}

TEST_F(ResultChestTest, TheMenuOpensWhenTheChestOfATournamentHasFlownOff) {
    LevelManager& levels = LevelManager::Instance();
    levels.LastLevelType = LevelType::LevelTournament;
    levels.LastLevelResultType = ResultScreenType::Win;
    levels.CurrentChoosedTournament.number = 2;
    const ResultPopup& result = Show();
    const TournamentResultPanel& prize = *result.tournamentResultPanel;
    EXPECT_EQ(prize.nameLabel->GetText(), TournamentCell::GetTournamentName(2));
    EXPECT_TRUE(result.rewardLabel->IsActive()) << "a tournament pays coins too";
    const Vec2 button = GetMiddle(prize.claimButton->GetOwner());
    const SceneObject& badge = *prize.badge;
    const auto tapFor = [&](int taps) {
        for (int tap = 0; tap < taps; ++tap, Advance(20))
            Tap(button);
    };
    // Two taps take 40 steps, after which the badge is still hidden. The second tap must not cut
    // short the arrival of the chest, which is visible 30 steps later.
    tapFor(2);
    EXPECT_FALSE(badge.IsActiveSelf());
    Advance(30);
    EXPECT_TRUE(badge.IsActiveSelf()) << "the player sees the chest arrive";
    EXPECT_EQ(GameManager::Instance().GetCurrentGameState(), GameState::Result);
    // No match was played here, so 0 shows that the popup itself gives no chest.
    EXPECT_EQ(progress.GetChestsCountByType(ChestsType::Gold), 0) << "the match has given the chest already";
    Advance(120);
    EXPECT_EQ(GameManager::Instance().GetCurrentGameState(), GameState::Menu);
    EXPECT_EQ(errors, Lines{});
}

}
}
