#include "engine/core/Random.h"
#include "foundation/DateTime.h"
#include "foundation/windows/buttons/CloseWidgetButton.h"
#include "foundation/windows/UiManager.h"
#include "progress/ChestsType.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"
#include "progress/StoryManager.h"
#include "progress/TankStoreItem.h"
#include "tests/GameRunTest.h"
#include "tools/player/Finger.h"
#include "tools/player/Newcomer.h"
#include "ui/menu/messages/UniversalPopup.h"

namespace GameFlow {
namespace {

/// Plays like a new player, who touches only what is on the screen. tools/days does so for longer.
class FirstDayTest : public GameRunTest {
protected:
    void PlayFrom(int hour, int matches) {
        DateTime::SetNow(DateTime(2030, 5, 1, hour, 0, 0, DateTime::Kind::Local));
        Run run(folder);
        Random::Seed(hour);  // The seed decides which daily missions the player gets.
        run.Start();
        Newcomer(run.game, diary, unsigned(hour), {}).PlayMatches(matches);
    }

    static void ReachEverything() {
        ProgressManager& progress = ProgressManager::Instance();
        for (const Template<GUITank>& tank : ContentManager::Instance().allTanks) {
            tank->GetTankStoreItem()->SetBought(true);
            progress.SetTankInfo(tank->type, tank->GetMaxAvailableLevel(), 0);
        }
        for (const WeaponType type : progress.GetOpenedWeapons())
            progress.SetWeaponInfo(type, 6, 0);
        for (const ChestsType type : {ChestsType::Simple, ChestsType::Gold, ChestsType::Crystal})
            progress.SetChestsCountByType(type, 2);
        progress.SetBattleCount(300);
        progress.MainStoryLevel = StoryManager::Instance().CalculateMaxLevels();
        progress.MapLevel = progress.MainStoryLevel + 1;
    }

    Diary diary;
};

TEST_F(FirstDayTest, ANewPlayerGetsThroughTheTutorialToChestsMissionsAndGifts) {
    PlayFrom(9, 3);
    PlayFrom(20, 2);
    EXPECT_EQ(diary.matches, 5);
    EXPECT_GE(diary.won, 3);
    EXPECT_GE(diary.chests, 2);
    EXPECT_EQ(diary.gifts, 1) << "the gift is ready after six hours";
    EXPECT_GE(diary.missions, 1);
    EXPECT_GE(diary.coinsEarned, 500);
    EXPECT_EQ(errors, Lines{});
}

// Without a folder to write to, each start is the player's first one, and begins with the tutorial.
TEST_F(FirstDayTest, ANewPlayerCanCloseTheMessageThatNothingIsSaved) {
    Run run("/dev/null/tea");
    run.Start();
    const auto getMessage = [] { return UiManager::Instance().IsWidgetCreated<UniversalPopup>(); };
    ASSERT_TRUE(getMessage());
    Finger(run.game).Tap(*getMessage()->GetOwner().FindInChildren<CloseWidgetButton>());
    EXPECT_FALSE(getMessage());
}

// The player has finished the story, and has nothing left to buy or to upgrade.
TEST_F(FirstDayTest, APlayerWhoHasEverythingStillGetsChestsAndGifts) {
    DateTime::SetNow(DateTime(2030, 9, 1, 20, 0, 0, DateTime::Kind::Local));
    Random::Seed(1);
    {
        Run run(folder);
        run.Start();
        ReachEverything();
        run.Play(1);
    }
    DateTime::SetNow(DateTime::Now().AddDays(1));
    Run run(folder);
    run.Start();
    Newcomer(run.game, diary, 1, {}).PlayMatches(6);  // Long enough for the next free chest.
    EXPECT_EQ(diary.matches, 6);
    EXPECT_EQ(diary.gifts, 1);
    EXPECT_GT(diary.chests, 3) << "three were there from the beginning";
    EXPECT_EQ(errors, Lines{});
}

}
}
