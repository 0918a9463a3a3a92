/*
 * Checks which window the game proposes to the player, which chest follows a battle, and how the
 * wait for the next free chest is measured and written. The tests set saved progress directly and
 * then ask the ProposalManager. In the long first test, each answer depends on the state that the
 * earlier steps have left, so its steps can't be reordered.
 */
#include "battle/achievements/AchivementsManager.h"
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/ResultScreenType.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/GameManager.h"
#include "progress/ProgressManager.h"
#include "progress/ProposalManager.h"
#include "progress/ProposalTypes.h"
#include "progress/RouletteChestType.h"
#include "tests/GameTest.h"
#include "ui/menu/missions/DailyMissionsPopup.h"

namespace GameFlow {

class ProposalManagerTest : public GameTest {
protected:
    ProposalManagerTest() {
        DateTime::SetNow(DateTime(2030, 5, 1, 12, 0, 0, DateTime::Kind::Local));
        // Together with the win below, this level allows the rating window. The first test later
        // changes one of the two at a time to see the window withheld.
        progress.MapLevel = 2;
        proposals.resultScreenType = ResultScreenType::Win;
    }

    ProgressManager& progress = ProgressManager::Instance();
    ProposalManager& proposals = ProposalManager::Instance();
};

TEST_F(ProposalManagerTest, TheFirstWindowWhoseConditionIsMetInterrupts) {
    AchivementsManager& missions = AchivementsManager::Instance();
    // The missions are generated before the menu is entered, because entering it opens their
    // window.
    missions.CheckMissionGenerator(true);
    const auto ask = [this] { return proposals.GetProposalPopupType(); };
    progress.SetBattleCount(4);
    EXPECT_EQ(ask(), ProposalPopupType::None) << "the game has not begun";
    GameManager::Instance().SetCurrentGameState(GameState::Menu);
    EXPECT_TRUE(UiManager::Instance().IsWidgetCreated<DailyMissionsPopup>());
    EXPECT_EQ(progress.BattlesCountBetweenOffset, 2);
    EXPECT_EQ(ask(), ProposalPopupType::None) << "the player has seen the missions";
    UiManager::Instance().DestroyWidget<DailyMissionsPopup>();
    Advance(1);
    missions.SetDailyMissionPopupShouldView(true);
    EXPECT_EQ(ask(), ProposalPopupType::DailyMission) << "missions need no battles since the last window";
    missions.SetDailyMissionPopupShouldView(false);
    EXPECT_EQ(ask(), ProposalPopupType::None);

    progress.BattlesCountBetweenOffset = 0;
    // The limit is read from the game's own settings, so the test still holds if the number
    // changes. One battle less gives None, and the exact number gives Rate.
    const int battlesBeforeRating = progress.GetInGameAbTestData().BattleCountForShowRateUs;
    progress.SetBattleCount(battlesBeforeRating - 1);
    EXPECT_EQ(ask(), ProposalPopupType::None) << "the player hardly knows the game";
    progress.SetBattleCount(battlesBeforeRating);
    EXPECT_EQ(ask(), ProposalPopupType::Rate);
    proposals.resultScreenType = ResultScreenType::Defeat;
    EXPECT_EQ(ask(), ProposalPopupType::None) << "players aren't asked for a rating after a defeat";
    proposals.resultScreenType = ResultScreenType::Win;
    progress.MapLevel = 6;
    EXPECT_EQ(ask(), ProposalPopupType::None) << "the player has just reached a chest of the story";
    progress.MapLevel = 7;
    // The two dates lie on both sides of one day: 23 hours after the last request is too early,
    // and 25 hours is enough.
    progress.LastPopupRateUsDate = DateTime::Now().AddHours(-23);
    EXPECT_EQ(ask(), ProposalPopupType::None);
    progress.LastPopupRateUsDate = DateTime::Now().AddHours(-25);
    EXPECT_EQ(ask(), ProposalPopupType::Rate);
    proposals.IsNotificationPopupNeedShow = true;
    EXPECT_EQ(ask(), ProposalPopupType::Notifications);
    // After this visit to the shop the notifications no longer come first, and the rating is
    // proposed again.
    GameManager::Instance().SetCurrentGameState(GameState::Shop);
    GameManager::Instance().SetCurrentGameState(GameState::Menu);
    progress.BattlesCountBetweenOffset = 0;
    EXPECT_EQ(ask(), ProposalPopupType::Rate) << "the player was asked just now";
    // The flag is raised again so that only the purchase can be what keeps the notifications back.
    proposals.IsNotificationPopupNeedShow = true;
    progress.IsNotificationsPurchased = true;
    EXPECT_EQ(ask(), ProposalPopupType::Rate)
        << "the player has already answered the question about messages";
}

TEST_F(ProposalManagerTest, ResultChestsAreFreeUntilTheThirdBattle) {
    // Three is the last battle with a free chest and four the first with an advertisement, so both
    // sides of the limit are checked.
    for (const auto& [battles, chest] :
         {std::pair(3, RouletteChestType::Free), std::pair(4, RouletteChestType::Ad)}) {
        progress.SetBattleCount(battles);
        EXPECT_EQ(proposals.GetRouletteChestType(), chest);
    }
}

TEST_F(ProposalManagerTest, CountsDownToTheNextFreeChest) {
    EXPECT_EQ(proposals.GetProposalType(), ProposalType::ChestShop)
        << "there is no free chest before the first battle";
    progress.SetBattleCount(1);
    EXPECT_EQ(proposals.GetProposalType(), ProposalType::TimerChest);
    // One timer chest has been taken at this very moment, so the whole wait of 360 seconds is
    // still ahead.
    progress.LastTimerChestNumber = 1;
    progress.LastTimerChestDate = DateTime::Now();
    EXPECT_NEAR(proposals.GetTimerChestTimeNeed(), 360, 1);
    // The sum is 93784 seconds, or one day, two hours, three minutes and four seconds. The first
    // format drops the day, the second counts it as 24 more hours, and the third shows it but
    // drops the seconds.
    EXPECT_EQ(proposals.GetProposalTimeString(26 * 3600 + 3 * 60 + 4), "02 : 03 : 04") << "without days";
    EXPECT_EQ(ProposalManager::ConvertSecondsToStringHHMMSS(26 * 3600 + 3 * 60 + 4), "26:03:04");
    EXPECT_EQ(ProposalManager::ConvertSecondsToStringDDHHMM(26 * 3600 + 3 * 60 + 4), "01d : 02h : 03m");
    EXPECT_EQ(proposals.GetProposalTimeString(0), "Ready!");
}

}
