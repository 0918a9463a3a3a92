/*
 * Checks how daily missions are paid and replaced while their popup is on the screen. The fixture
 * sets the clock and shows the popup once; the tests then complete missions in AchivementsManager,
 * show the popup again, and click the claim buttons of its cells. Cell numbers double as keys into
 * currentMission, so cell 0 shows mission 0.
 */
#include "battle/achievements/AchivementsManager.h"
#include "engine/ui/Canvas.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "foundation/windows/UiManager.h"
#include "progress/ChestsType.h"
#include "progress/events/EventsManager.h"
#include "progress/missions/DailyMissionBase.h"
#include "progress/ProgressManager.h"
#include "tests/GameTest.h"
#include "ui/menu/missions/DailyMissionCell.h"
#include "ui/menu/missions/DailyMissionsPopup.h"

namespace GameFlow {

class DailyMissionsPopupTest : public GameTest {
protected:
    // The member initializers have already fetched the popup when this body runs, but the clock
    // and the battle count are set before it is shown.
    DailyMissionsPopupTest() {
        SetTime(1, 12);
        progress.SetBattleCount(3);
        popup.Show("open_main_menu");
        Advance(30);
    }

    static void SetTime(int day, int hour) {
        DateTime::SetNow(DateTime(2030, 5, day, hour, 0, 0, DateTime::Kind::Local));
    }

    void Complete(int cell) {
        const DailyMissionBase& mission = *missions.currentMission.at(cell);
        // Progress is reported by mission type, not by cell, and the full required value completes
        // the mission in one step.
        missions.UpdateMission(mission.type, mission.GetNecessaryValue(), false);
    }

    DailyMissionCell& GetCell(int number) {
        return *popup.cellsParent->FindAllInChildren<DailyMissionCell>().at(number);
    }

    ProgressManager& progress = ProgressManager::Instance();
    AchivementsManager& missions = AchivementsManager::Instance();
    DailyMissionsPopup& popup = UiManager::Instance().Get<DailyMissionsPopup>();
};

TEST_F(DailyMissionsPopupTest, PaysEachMissionOnceAndAChestForAllThree) {
    int coins = 0, gems = 0;
    for (int cell = 0; cell < 3; ++cell) {
        EXPECT_FALSE(GetCell(cell).claimButton->IsActive()) << "the mission is not completed yet";
        Complete(cell);
        // The conditional yields the variable itself, so a single += adds to gems or to coins; a
        // reward that isn't Gems counts as coins.
        const DailyMissionBase& mission = *missions.currentMission.at(cell);
        (mission.GetDailyMissionReward() == DailyMissionReward::Gems ? gems : coins) +=
            mission.GetRewardValue();
    }
    popup.Show("again");
    Advance(2);
    for (int cell = 0; cell < 3; ++cell) {
        EXPECT_TRUE(GetCell(cell).claimButton->IsActive());
        GetCell(cell).claimButton->onClick();
        // A second click before any frame has passed must pay nothing; the totals below would show
        // it.
        GetCell(cell).claimButton->onClick();
        Advance(30);
        EXPECT_TRUE(GetCell(cell).nextMissionObject->IsActiveInHierarchy());
    }
    EXPECT_EQ(progress.Coins, coins);
    EXPECT_EQ(progress.Gems, gems);
    // From noon to two at night is 14 hours, and the frames run so far leave slightly less, so the
    // text begins with 13.
    EXPECT_EQ(GetCell(0).timerLabel->GetText().substr(0, 2), "13") << "hours until two o'clock";

    EXPECT_FALSE(popup.progressBarObject->IsActiveSelf());
    popup.claimButton->onClick();
    popup.claimButton->onClick();
    Advance(90);
    EXPECT_EQ(progress.GetChestsCountByType(ChestsType::Gold), 1);
    EXPECT_EQ(popup.progressBarLabel->GetText(), "0/3");
    EXPECT_TRUE(popup.chestTaken->IsActiveSelf());
    EXPECT_EQ(errors, Lines{});
}

TEST_F(DailyMissionsPopupTest, ShowsTheNextMissionAtOnceIfNewMissionsAreSwitchedOn) {
    progress.GetInGameAbTestData().isNewMissionsAchievementsAllowed = true;
    Complete(0);
    popup.Show("again");
    Advance(2);
    GetCell(0).claimButton->onClick();
    Advance(120);
    EXPECT_FALSE(GetCell(0).claimButton->IsActive());
    EXPECT_EQ(GetCell(0).descriptionLabel->GetText(), missions.currentMission.at(0)->GetDescription());
    // The mission under key 0 is now the new one, so it isn't claimed.
    EXPECT_FALSE(missions.IsClaimedMission(0));
}

TEST_F(DailyMissionsPopupTest, PaysTheRewardOfARunningEvent) {
    EventsManager::Instance().StartEventsWithKey("1_010530_080530");
    Complete(0);
    popup.Show("again");
    Advance(2);
    EXPECT_EQ(GetCell(0).rewardLabel->GetText(), "150");
    GetCell(0).claimButton->onClick();
    EXPECT_EQ(progress.Coins, 150);
}

TEST_F(DailyMissionsPopupTest, ShowsNewMissionsThatComeWhileThePopupIsOpen) {
    Complete(0);
    popup.Show("again");
    Advance(2);
    GetCell(0).claimButton->onClick();
    // Jumps to two o'clock of the next day without showing the popup again, so the open popup must
    // replace all three missions itself, the claimed one included.
    SetTime(2, 2);
    Advance(90);
    for (int cell = 0; cell < 3; ++cell) {
        EXPECT_TRUE(GetCell(cell).descriptionObject->IsActiveSelf());
        EXPECT_FALSE(GetCell(cell).claimButton->IsActive());
        EXPECT_EQ(GetCell(cell).descriptionLabel->GetText(),
                  missions.currentMission.at(cell)->GetDescription());
    }
    EXPECT_FALSE(missions.IsDailyMissionPopupShouldView()) << "the player has seen them";
    EXPECT_EQ(errors, Lines{});
}

}
