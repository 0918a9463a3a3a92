/*
 * Walks through the two daily mission popups as a player would: missions are completed by setting
 * their value, buttons are pressed through onClick, and the rewards are read from the progress.
 * Cells and rows show the state of the progress, so a test that changes a value directly refreshes
 * the cell or shows the popup afterwards. Claims start animations, which is why Advance stands
 * between a claim and the checks of its later effects. Chests lead on to the RouletteManager, and
 * achievements depend on wins and claimed levels kept for a tank.
 */
#include "battle/achievements/AchivementsManager.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "gameflow/GUIManager.h"
#include "legacy/toolkit/SpriteProgressBar.h"
#include "legacy/toolkit/SpriteScrollView.h"
#include "progress/ChestsType.h"
#include "progress/ContentManager.h"
#include "progress/events/EventBase.h"
#include "progress/events/EventsManager.h"
#include "progress/GUITank.h"
#include "progress/missions/DailyMissionBase.h"
#include "progress/ProgressManager.h"
#include "progress/RouletteManager.h"
#include "progress/TankAchievementType.h"
#include "tests/legacy/OldWindowTest.h"
#include "ui/legacy/popups/missions/DailyMissionPlusPopup.h"
#include "ui/legacy/popups/missions/DailyMissionPopupOld.h"
#include "ui/legacy/widgets/ChestAnimation.h"
#include "ui/legacy/widgets/missions/AchievementScrollItem.h"
#include "ui/legacy/widgets/missions/DailyMap.h"
#include "ui/legacy/widgets/missions/DailyMissionOldCell.h"
#include "ui/legacy/widgets/missions/DailyMissionPlusCell.h"

namespace GameFlow {
namespace {

class DailyMissionPopupsTest : public OldWindowTest {};

TEST(DailyMissionCellTest, CountsInTheUnitsOfTheMission) {
    struct Case {
        float current, necessary, divider;
        std::string text;
    };
    // A divider of 0 means that the values are shown as they are. Otherwise the current value is
    // rounded down, as 1530 / 1000 gives 1, while the necessary one goes to the nearest whole
    // number and from a half to the even one: 2.5 gives 2 and 3.5 gives 4.
    for (const auto& [current, necessary, divider, text] :
         {Case{2, 3, 0, "2/3"}, Case{0, 3, 0, "0/3"}, Case{1530, 3000, 1000, "1/3"},
          Case{2499, 2500, 1000, "2/2"}, Case{0, 3500, 1000, "0/4"}})
        EXPECT_EQ(DailyMissionOldCell::ProgressRatio(current, necessary, divider), text);
    EXPECT_EQ(DailyMissionPlusCell::ProgressRatio(0, 3), "0 / 3");
}

TEST_F(DailyMissionPopupsTest, CompletingAllMissionsGivesTheChestOnce) {
    DailyMissionPopupOld& popup = Show<DailyMissionPopupOld>();
    const int before = progress.Coins + progress.Gems;
    const auto cells = popup.GetOwner().FindAllInChildren<DailyMissionOldCell>();
    ASSERT_EQ(cells.size(), 3);
    for (DailyMissionOldCell* cell : cells) {
        // Checked before the claim of this round, so the chest must still be locked after two of
        // three missions.
        EXPECT_FALSE(popup.claimButton->IsActive());
        DailyMissionBase& mission = *cell->GetDailyMissionBase();
        mission.SetValue(mission.GetNecessaryValue());
        // The value was changed behind the cell's back, so the cell has to read its mission again
        // before its button is pressed.
        cell->SetCell();
        cell->claimButton->onClick();
        Advance(30);
    }
    EXPECT_GT(progress.Coins + progress.Gems, before);
    EXPECT_TRUE(popup.claimButton->IsActive());

    const Vec3 chest = popup.chestPosition->transform.GetWorldPosition();
    popup.claimButton->onClick();
    Advance(60);
    EXPECT_EQ(popup.chestPosition->transform.GetWorldPosition(), chest) << "The next one stands there.";
    EXPECT_EQ(progress.GetChestsCountByType(ChestsType::Gold), 1);
    EXPECT_EQ(popup.progressBarLabel->GetText(), "0/3");
    EXPECT_FALSE(popup.claimButton->IsActive());
    // Showing the popup a second time must not add another three cells to the ones it has.
    popup.Hide();
    Advance(60);
    popup.Show();
    Advance(60);
    EXPECT_EQ(popup.GetOwner().FindAllInChildren<DailyMissionOldCell>().size(), 3);
    EXPECT_EQ(errors, Lines{});
}

TEST_F(DailyMissionPopupsTest, DuringAnEventMissionsPayItsReward) {
    // The clock is set before the event starts, and the popup is shown after both, so its cells
    // are filled while the event runs.
    DateTime::SetNow(DateTime(2030, 10, 25, 12, 0, 0, DateTime::Kind::Utc));
    EventsManager::Instance().StartEventsWithKey("1_221030_291030");
    auto& cell = *Show<DailyMissionPopupOld>().GetOwner().FindInChildren<DailyMissionOldCell>();
    cell.GetDailyMissionBase()->SetValue(cell.GetDailyMissionBase()->GetNecessaryValue());
    cell.SetCell();
    EXPECT_EQ(cell.rewardLabel->GetText(), "150");
    cell.claimButton->onClick();
    // An exact value, not a difference: the static counter has to be 0 when the test begins.
    EXPECT_EQ(EventBase::EventCurrency, 150);
}

TEST_F(DailyMissionPopupsTest, AnotherMissionTakesThePlaceOfAClaimedOne) {
    DailyMissionPlusPopup& popup = Show<DailyMissionPlusPopup>();
    // The Ref turns false when the cell is destroyed, which is checked below. The mission is
    // fetched beforehand because it is still needed once the cell is gone.
    const Ref cell = popup.cellObjects[1]->FindInChildren<DailyMissionPlusCell>();
    DailyMissionBase& mission = *cell->GetDailyMissionBase();
    mission.SetValue(mission.GetNecessaryValue());
    // The sum covers a reward in either currency, so the test does not depend on which mission
    // comes second.
    const int before = progress.Coins + progress.Gems;
    cell->claimButton->onClick();
    EXPECT_EQ(progress.Coins + progress.Gems, before + mission.GetRewardValue());
    Advance(90);
    EXPECT_FALSE(cell);
    const auto cells = popup.GetOwner().FindAllInChildren<DailyMissionPlusCell>();
    ASSERT_EQ(cells.size(), 3);
    // The claimed mission may still be in the list, but then its cell has to hide the description;
    // cells with other missions have to show theirs.
    for (const DailyMissionPlusCell* other : cells)
        EXPECT_EQ(other->descriptionObject->IsActiveSelf(), other->GetDailyMissionBase() != &mission)
            << "Until tomorrow there is nothing more to do.";
    EXPECT_EQ(errors, Lines{});
}

TEST_F(DailyMissionPopupsTest, TheLastStopOfTheMapGivesTheChestThatStandsThere) {
    DailyMissionPlusPopup& popup = Show<DailyMissionPlusPopup>();
    // Four claims are one short of the last stop, so the chest must come with the fifth and not
    // before.
    popup.map->SetMissionsClaimCount(4, false);
    EXPECT_EQ(progress.GetChestsCountByType(ChestsType::Gold), 0);
    popup.map->SetMissionsClaimCount(5, false);
    EXPECT_EQ(progress.GetChestsCountByType(ChestsType::Gold), 1);
    Advance(300);
    EXPECT_EQ(RouletteManager::Instance().ChestType, RouletteChestType::Gold);
    EXPECT_LT(popup.map->GetOwner().FindInChildren<ChestAnimation>()->GetTransform().GetScale().x, 0.5f)
        << "The one that stays fits its stop.";
    EXPECT_EQ(errors, Lines{});
}

TEST_F(DailyMissionPopupsTest, AChestThatWasWonHopsWithinItsRowAndOpens) {
    const TankType tank = ContentManager::Instance().allTanks[1]->type;
    // The first two levels take 5 and 10 wins and the third 20, so 35 wins complete the third
    // level when 2 are already claimed.
    progress.SetTankWins(tank, 35);
    progress.SetTankAchievementLevel(TankAchievementType::Win, tank, 2);
    const SceneObject& rows = *Show<DailyMissionPlusPopup>().achievementsScrollContentRoot;
    const auto* chest = rows.FindInChildren<ChestAnimation>();
    ASSERT_TRUE(chest);
    EXPECT_LT(chest->GetTransform().GetScale().x, 0.5f);

    // There are three rows for a tank, so index 3 is the first row of the second tank,
    // allTanks[1].
    rows.FindAllInChildren<AchievementScrollItem>(Inactive::Include)[3]->claimButton->onClick();
    Advance(300);
    // Tells the game that the player has taken all prizes of a chest.
    RouletteManager::Instance().CallBackAfterScrollEnd();
    Advance(60);
    EXPECT_TRUE(GUIManager::Instance().IsInputEnabled());
    EXPECT_EQ(errors, Lines{});
}

TEST_F(DailyMissionPopupsTest, OpensAtACompletedAchievement) {
    const TankType tank = ContentManager::Instance().allTanks[1]->type;
    progress.SetTankWins(tank, 9);
    progress.SetTankAchievementLevel(TankAchievementType::Win, tank, 1);
    DailyMissionPlusPopup& popup = Show<DailyMissionPlusPopup>();
    EXPECT_EQ(popup.GetState(), DailyMissionPopupState::DailyMissions);
    const auto items = popup.GetOwner().FindAllInChildren<AchievementScrollItem>(Inactive::Include);
    ASSERT_EQ(items.size(), ContentManager::Instance().allTanks.size() * 3);
    // The 5 wins of the claimed first level are taken off: 9 - 5 = 4 of the 10 for the second.
    EXPECT_EQ(items[3]->progressLabel->GetText(), "4 / 10");
    for (const int level : {0, 1}) {
        // Row 4 belongs to the same tank and depends on its level. The row does not follow the
        // progress by itself here, hence the call of UpdateValue.
        progress.SetTankInfo(tank, level, 0);
        items[4]->UpdateValue();
        EXPECT_EQ(items[4]->claimDummy->IsActiveSelf(), level == 0) << "Upgrades are not counted.";
        EXPECT_EQ(items[4]->claimButton->GetOwner().IsActiveSelf(), level == 1);
    }
    // Takes the level back, so that row 4 does not count as complete when HasCompleteAchievements
    // is checked at the end.
    progress.SetTankInfo(tank, 0, 0);
    popup.Hide();
    Advance(60);

    // 5 + 10 wins complete the second level exactly, so the popup now opens at the achievements
    // instead of the missions.
    progress.SetTankWins(tank, 15);
    popup.Show();
    EXPECT_EQ(popup.GetState(), DailyMissionPopupState::Achievements);
    EXPECT_TRUE(items[3]->IsComplete());
    Advance(5);
    EXPECT_GT(popup.achievementsScrollView->GetScroll(), 0);
    // Pressing the bookmark of the page that is already open must not scroll to the completed row
    // again.
    popup.achievementsScrollView->SetScroll(0);
    popup.achievementsBookmark->onClick();
    Advance(5);
    EXPECT_EQ(popup.achievementsScrollView->GetScroll(), 0) << "The player looks at the beginning.";
    items[3]->claimButton->onClick();
    Advance(60);
    EXPECT_EQ(progress.GetTankAchievementLevel(TankAchievementType::Win, tank), 2);
    // All 15 wins are used up by the two claimed levels, so the count for the third starts at 0.
    EXPECT_EQ(items[3]->progressLabel->GetText(), "0 / 20");
    EXPECT_FALSE(popup.HasCompleteAchievements());
    items[3]->cheatButton->onClick();
    EXPECT_EQ(items[3]->progressLabel->GetText(), "8 / 20");
    EXPECT_EQ(errors, Lines{});
}

}
}
