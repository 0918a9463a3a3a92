/*
 * Follows the daily bonus from the count of missed days through the popup to the payment, and then
 * checks when the popup may open by itself. The clock, FirstLaunchExactTime and the last claim
 * together decide how many days are owed.
 */
#include "engine/ui/CanvasGroup.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "foundation/windows/UiManager.h"
#include "progress/gifts/DailyBonusManager.h"
#include "progress/ProgressManager.h"
#include "tests/GameTest.h"
#include "ui/menu/gifts/DailyBonusPopup.h"

namespace GameFlow {

using DailyBonusTest = GameTest;

TEST_F(DailyBonusTest, PaysOnceForEachMissedDay) {
    const auto setDay = [](int day) {
        // The hour grows with the day, so day 5 comes 25 hours after day 4 and not exactly 24.
        DateTime::SetNow(DateTime(2030, 5, day, 12 + day, 0, 0, DateTime::Kind::Utc));
    };
    setDay(1);
    ProgressManager& progress = ProgressManager::Instance();
    Advance(1);
    const DateTime firstLaunch = progress.FirstLaunchExactTime;
    // Counted from 1970, some 22,000 days would be owed; such a date gives one day instead.
    progress.FirstLaunchExactTime = DateTime(1970, 1, 1, 0, 0, 0, DateTime::Kind::Utc);
    EXPECT_EQ(DailyBonusManager::Instance().GetRewardDaysCount(), 1) << "the clock wasn't set at first";
    progress.FirstLaunchExactTime = firstLaunch;
    setDay(4);
    DailyBonusPopup& popup = UiManager::Instance().Get<DailyBonusPopup>();
    popup.Show("test");
    // Three days at 50 coins each. Each day also brings one gem and one free chest.
    EXPECT_EQ(popup.coinsTextMesh->GetText(), "+150");
    Advance(40);
    Tap({20, 500});
    EXPECT_TRUE(popup.raycaster->takesTouches) << "a tap beside the window doesn't close it";
    popup.claimButton->onClick();
    // The second click has to pay nothing.
    popup.claimButton->onClick();
    EXPECT_EQ(progress.Coins, 150);
    EXPECT_EQ(progress.Gems, 3);
    EXPECT_EQ(progress.GetChestsCountByType(ChestsType::Free), 3);
    EXPECT_EQ(DailyBonusManager::Instance().GetRewardDaysCount(), 0);

    progress.SetBattleCount(2);
    EXPECT_FALSE(DailyBonusPopup::TryShow()) << "the player has taken the bonus today";
    setDay(5);
    progress.SetBattleCount(1);
    EXPECT_FALSE(DailyBonusPopup::TryShow()) << "the window doesn't open after the first battle";
    // Now both conditions hold: a new day and a second battle.
    progress.SetBattleCount(2);
    EXPECT_TRUE(DailyBonusPopup::TryShow());
}

}
