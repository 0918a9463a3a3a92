/*
 * Follows the result screen along its timeline, from the reward shown in a label to the payment
 * and on to a chest, the menu or the next match. AdvanceTo turns points in time into frames, so
 * the tests can look shortly before and shortly after an event. The battle count and the last
 * level type have to be set before the screen opens, as they decide which buttons and which
 * continuation it offers. The remaining tests check single parts such as the gold chest panel, the
 * slots and the bar of a tank.
 */
#include "battle/Level.h"
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/TankType.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "gameflow/GameManager.h"
#include "gameflow/LevelManager.h"
#include "legacy/toolkit/SpriteProgressBar.h"
#include "progress/ProgressManager.h"
#include "progress/RouletteManager.h"
#include "tests/legacy/OldWindowTest.h"
#include "ui/legacy/screens/result/ResultScreen.h"
#include "ui/legacy/widgets/result/GoldchestPanel.h"
#include "ui/legacy/widgets/result/ProgressBar.h"
#include "ui/legacy/widgets/result/ResultSlot.h"

namespace GameFlow {
namespace {

class ResultScreenTest : public OldWindowTest {
protected:
    /// Advances to a time in seconds, counted from the opening of the result screen.
    void AdvanceTo(double seconds) {
        // Runs just the frames still missing: going from 1 to 5 seconds advances 300 - 60 = 240.
        // Times must not decrease within a test.
        Advance(int(seconds * 60) - _frames);
        _frames = int(seconds * 60);
    }

private:
    // Counts the frames run by AdvanceTo. Direct calls of Advance are not included, so mixing the
    // two shifts the times.
    int _frames = 0;
};

TEST_F(ResultScreenTest, ShowsTheRewardAndThenPaysItOnce) {
    progress.SetBattleCount(2);
    const int before = progress.Coins;
    const ResultScreen& screen = Show<ResultScreen>(0);
    // The label changes between 2.4 and 2.6 seconds, the balance a second later, between 3.4 and
    // 3.6.
    AdvanceTo(2.4);
    EXPECT_EQ(screen.labelCoinsReward->GetText(), "0");
    AdvanceTo(2.6);
    EXPECT_EQ(screen.labelCoinsReward->GetText(), std::to_string(screen.rewardForWin));
    AdvanceTo(3.4);
    EXPECT_EQ(progress.Coins, before);
    AdvanceTo(3.6);
    EXPECT_EQ(progress.Coins, before + screen.rewardForWin);
    EXPECT_TRUE(screen.subscribeResultLayouter->IsActiveSelf());
    // Waits well past the payment to show that it is not repeated.
    AdvanceTo(10);
    EXPECT_EQ(progress.Coins, before + screen.rewardForWin);
    EXPECT_EQ(errors, Lines{});
}

TEST_F(ResultScreenTest, PaysEvenIfThePlayerLeavesEarly) {
    progress.SetBattleCount(2);
    const int before = progress.Coins;
    const ResultScreen& screen = Show<ResultScreen>(0);
    // Read while the screen is open, because the comparison comes after the game has returned to
    // the menu.
    const int reward = screen.rewardForWin;
    // Neither the label nor the balance is due after one second, so the payment has to be
    // triggered by leaving.
    AdvanceTo(1);
    screen.subscribeNextButton->onClick();
    AdvanceTo(5);
    EXPECT_EQ(GameManager::Instance().GetCurrentGameState(), GameState::Menu);
    EXPECT_EQ(progress.Coins, before + reward);
}

TEST_F(ResultScreenTest, BattlesEarnAChestWhosePrizeLeadsToTheMenu) {
    progress.SetBattleCount(6);
    // Three such battles earn the chest. The click on it sets the count back to 0 at once, before
    // the chest has opened.
    progress.BattleCountWithSubscribtion = 3;
    const ResultScreen& screen = Show<ResultScreen>(0);
    std::string heard;
    // Called with true when the opening begins and with false when it is done, so the text also
    // proves the order.
    ResultScreen::OnOpenChest.Add(this, [&](bool isOpening) { heard += isOpening ? "opening " : "open"; });
    AdvanceTo(4);
    screen.subscribeOpenChestButton->onClick();
    EXPECT_EQ(progress.BattleCountWithSubscribtion, 0);
    AdvanceTo(9);
    // The handler refers to a local string, while the event is static and outlives the test.
    ResultScreen::OnOpenChest.RemoveAll(this);
    EXPECT_EQ(heard, "opening open");
    EXPECT_EQ(RouletteManager::Instance().ChestType, RouletteChestType::Ad);
    // Tells the game that the player has taken all prizes of a chest.
    RouletteManager::Instance().CallBackAfterScrollEnd();
    AdvanceTo(10);
    EXPECT_EQ(GameManager::Instance().GetCurrentGameState(), GameState::Menu);
    EXPECT_EQ(errors, Lines{});
}

/// The kinds of the first match and of the second one, which is None if the menu opens instead.
class SecondMatchTest : public ResultScreenTest,
                        public testing::WithParamInterface<std::pair<LevelType, LevelType>> {};

TEST_P(SecondMatchTest, BeginsAfterTheFirstChest) {
    progress.SetBattleCount(1);
    progress.IsPassedFistMatchTutorial = true;
    // The kind of the match just played decides what follows the chest, so it is set before the
    // screen opens.
    LevelManager::Instance().LastLevelType = GetParam().first;
    const ResultScreen& screen = Show<ResultScreen>(0);
    AdvanceTo(4);
    screen.freechestButton->onClick();
    AdvanceTo(9);
    RouletteManager::Instance().CallBackAfterScrollEnd();
    AdvanceTo(11);
    const Level* match = LevelManager::Instance().GetLevel();
    // No level means that no match was started, which the parameters write as None.
    EXPECT_EQ(match ? match->levelType : LevelType::None, GetParam().second);
    EXPECT_EQ(errors, Lines{});
}

// A match against the AI is followed by another one and the tutorial by a story level. After a
// multiplayer match no level starts.
INSTANTIATE_TEST_SUITE_P(Kinds, SecondMatchTest,
                         testing::Values(std::pair(LevelType::VsAILevel, LevelType::VsAILevel),
                                         std::pair(LevelType::LevelTutorial, LevelType::StoryLevel),
                                         std::pair(LevelType::Multiplayer, LevelType::None)));

TEST_F(ResultScreenTest, AGoldChestCostsCoinsUnlessItWasPaidForBefore) {
    const auto& panel = Show<GoldchestPanel>();
    const int price = 800;
    // Sets the balance and the number of chests paid for, presses the button if it is there, and
    // returns whether it was. The button and the progress bar have to exclude each other, and the
    // panel has to follow the new balance without a frame in between.
    const auto press = [&](int coins, int paid) {
        progress.SetNumberOfGoldChestsPurchased(paid);
        progress.AddCoins(coins - progress.Coins, "test", "test");
        const bool isAvailable = panel.goldchestButton->GetOwner().IsActiveSelf();
        EXPECT_NE(panel.goldchestProgressBarCell->IsActiveSelf(), isAvailable);
        if (isAvailable)
            panel.goldchestButton->onClick();
        Advance(300);
        return isAvailable;
    };
    // With 799 coins the bar shows 799 / 800 and there is no button. With 805 the chest costs 800
    // and leaves 5. With two chests already paid for the 5 coins remain, and the counter falls
    // from 2 to 1.
    EXPECT_FALSE(press(price - 1, 0));
    EXPECT_FLOAT_EQ(panel.goldchestProgressBar->GetFillAmount(), float(price - 1) / float(price));
    EXPECT_TRUE(press(price + 5, 0));
    EXPECT_EQ(progress.Coins, 5);
    EXPECT_TRUE(press(5, 2));
    EXPECT_EQ(progress.Coins, 5);
    EXPECT_EQ(panel.goldchestCounterText->GetText(), "x1");
    EXPECT_EQ(errors, Lines{});
}

TEST_F(ResultScreenTest, ShowsNoMorePointsThanTheMaximum) {
    ResultSlot& slot = Show<ResultSlot>(0);
    struct Case {
        float points, maximum;
        std::string number;
        float share;
    };
    for (const auto& [points, maximum, number, share] :
         {Case{50, 200, "50", 0.25f}, Case{300, 200, "200", 1}, Case{-5, 200, "0", 0}, Case{0, 0, "0", 0}}) {
        slot.Init({.tankType = TankType::Abrams, .playerNickname = "Kettle", .gamePointsValue = points},
                  maximum, false);
        EXPECT_EQ(slot.pointsValueLabel->GetText(), number);
        // The number is there right after Init, whereas the bar gets three seconds to fill.
        Advance(180);
        EXPECT_EQ(slot.progressBarSprite->GetFillAmount(), share) << points;
    }
    EXPECT_EQ(errors, Lines{});
}

TEST_F(ResultScreenTest, ASlotForUprightScreensIsCompleteAtOnceOnOthers) {
    auto& slot = Show<ResultSlotPortrait>(0);
    slot.Init({.tankType = TankType::Abrams, .gamePointsValue = 50, .isExplode = true}, 200, true);
    // The slot's own bar has to be gone by frame 25, and the fill has to be final ten frames
    // later.
    Advance(25);
    EXPECT_FALSE(slot.barSprite->IsActiveSelf());
    Advance(10);
    EXPECT_EQ(slot.progressBarSprite->GetFillAmount(), 0.25f);
    EXPECT_EQ(slot.tankSprite->color, slot.explodeColor);
    // The last argument of Init marks the best player, whose tween must have reached its end.
    EXPECT_TRUE(slot.mostValuablePlayerTween->IsEndStateSet());
    EXPECT_EQ(errors, Lines{});
}

TEST_F(ResultScreenTest, TheBarOfATankMovesSmoothly) {
    auto& bar = Show<ProgressBar>(0);
    bar.SetFillAmount(0.5f, true);
    EXPECT_FLOAT_EQ(bar.progressBar->GetFillAmount(), 0.5f);
    bool isFull = false;
    // Without the immediate flag the fill moves over time and the callback reports its end. It is
    // under way at 0.3 seconds and finished by 0.7.
    bar.SetFillAmount(1, false, [&] { isFull = true; });
    AdvanceTo(0.3);
    EXPECT_GT(bar.ActualFill(), 0.6f);
    EXPECT_FALSE(isFull);
    AdvanceTo(0.7);
    EXPECT_TRUE(isFull);
    // A full bar is drawn as 0.9, although a half was drawn as exactly 0.5, so this is not a
    // constant factor.
    EXPECT_FLOAT_EQ(bar.progressBar->GetFillAmount(), 0.9f);
}

}
}
