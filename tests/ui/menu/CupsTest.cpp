/*
 * Checks the windows in which tanks are chosen for battles against a friend and for tournaments,
 * mostly by calling the handlers of their buttons and tiles and then reading which objects are
 * active. The choice flows from a tile through the list's controller into the popup's buttons and
 * LevelManager, which holds the tanks of the left and the right player. Progress that decides
 * which panels open, such as victory dates, is set before the popup is shown.
 */
#include "engine/ui/ScrollView.h"
#include "foundation/kinds/TankType.h"
#include "foundation/windows/buttons/NormalButton.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"
#include "progress/TankStoreItem.h"
#include "tests/GameTest.h"
#include "ui/menu/cups/FriendBattlePopup.h"
#include "ui/menu/cups/TournamentPopup.h"
#include "ui/menu/cups/TournamentSelectionPanel.h"
#include "ui/menu/currency/HardCurrencyShopPopup.h"
#include "ui/menu/ModePopup.h"
#include "ui/menu/tanks/BaseButtonTankController.h"
#include "ui/menu/tanks/FriendBattleScrollViewTanksController.h"
#include "ui/menu/tanks/TournamentButtonTankController.h"
#include "ui/menu/tanks/TournamentScrollViewTanksController.h"
#include "ui/menu/VXWrapper.h"

#include <array>

namespace GameFlow {

class CupsTest : public GameTest {
protected:
    CupsTest() {
        // The tests need these two owned, while Koalitsia and Pinky must stay locked so that they
        // can be bought.
        for (const TankType type : {TankType::Mark1, TankType::T34})
            ContentManager::Instance().GetTankByType(type)->GetTankStoreItem()->SetBought(true);
    }

    static void Look(ScrollViewTanksController& tanks, TankType type) {
        tanks.OnSelectTank(*tanks.TankButtons().at(type), type);
    }
    static bool IsShown(const Ref<NormalButton>& button) { return button->GetOwner().IsActiveSelf(); }

    LevelManager& levels = LevelManager::Instance();
};

// In these windows the player may look at other tanks. The story still uses the tank from the hangar.
TEST_F(CupsTest, ClosingAWindowSelectsTheTankOfTheStoryAgain) {
    // Differs from the Mark1 selected below; otherwise the checks would pass even if closing
    // restored nothing.
    VXWrapper::SetStoryModeTank(TankType::T34);
    for (const char* name : {"TournamentPopup", "FriendBattlePopup", "MultiplayerPopup"}) {
        auto& popup = dynamic_cast<ModePopup&>(UiManager::Instance().Get(name));
        popup.Show("open_main_menu");
        Advance(20);
        // Selects another tank, as a list of tanks does when the player looks at that tank.
        VXWrapper::SetSelectedTank(TankType::Mark1);
        // The tank must be restored within Hide itself: the checks follow before another frame
        // runs.
        popup.Hide("close");
        EXPECT_EQ(VXWrapper::GetSelectedTank().type, TankType::T34) << name;
        EXPECT_EQ(ProgressManager::Instance().StoryModeTank, int(TankType::T34)) << name;
        Advance(40);
    }
    EXPECT_EQ(errors, Lines{});
}

TEST_F(CupsTest, TwoPlayersChooseTheirTanksOneAfterTheOther) {
    FriendBattlePopup& popup = UiManager::Instance().Get<FriendBattlePopup>();
    popup.Show("open_main_menu");
    Advance(20);
    ScrollViewTanksController& tanks = *popup.friendBattleScrollViewTanks;
    Look(tanks, TankType::Mark1);
    EXPECT_FALSE(IsShown(popup.buttonBattle));
    auto& list = tanks.parentButtonsTank->GetInParents<engine::ScrollView>();
    // Moves the list away from its start, so that a scroll of 0 after the click proves that the
    // click reset it.
    list.SetNormalizedPosition(1);
    popup.buttonSelectTank->OnClickButton();
    EXPECT_EQ(list.GetScroll(), 0) << "player 2 begins at the first tank, too";
    Look(tanks, TankType::Koalitsia);
    EXPECT_TRUE(IsShown(popup.buttonBuyCoinsTank));
    EXPECT_FALSE(IsShown(popup.buttonBattle)) << "the tank is locked";
    Look(tanks, TankType::T34);
    EXPECT_EQ(popup.textChooseTank->GetText(), "Player 2, pick a tank!");
    EXPECT_TRUE(IsShown(popup.buttonBattle));
    // Player 1's tank was fixed by buttonSelectTank. Player 2's needs no such click: looking at an
    // owned tank is enough to set it and to show buttonBattle.
    EXPECT_EQ(levels.currentSessionTankTypeLeftPlayer, TankType::Mark1);
    EXPECT_EQ(levels.currentSessionTankTypeRightPlayer, TankType::T34);
    EXPECT_EQ(errors, Lines{});
}

TEST_F(CupsTest, ABoughtTankLosesItsPadlockAndIsChosen) {
    ProgressManager::Instance().AddCoins(100000, "test", "test");
    FriendBattlePopup& friends = UiManager::Instance().Get<FriendBattlePopup>();
    TournamentPopup& cup = UiManager::Instance().Get<TournamentPopup>();
    friends.Show("open_main_menu");
    cup.Show("open_main_menu");
    Advance(20);
    cup.tournamentPanels.front()->buttonSelect->OnClickButton();
    Advance(2);
    const auto buy = [](ScrollViewTanksController& tanks, TankType type, const Ref<NormalButton>& button) {
        Look(tanks, type);
        // Copies the reference to the padlock before the purchase, so both checks look at the same
        // object. No frame runs after the click, so the padlock must vanish at once.
        const Ref<SceneObject> padlock = tanks.TankButtons().at(type)->lockBackground;
        EXPECT_TRUE(padlock->IsActiveSelf());
        button->OnClickButton();
        EXPECT_FALSE(padlock->IsActiveSelf());
    };
    buy(*friends.friendBattleScrollViewTanks, TankType::Koalitsia, friends.buttonBuyCoinsTank);
    // Buying also confirms the tank for the first player; buttonSelectTank is not clicked here.
    EXPECT_TRUE(friends.friendBattleScrollViewTanks->IsChooseFirstTank());
    EXPECT_FALSE(friends.turns.front()->IsActiveSelf());
    EXPECT_TRUE(friends.turns.back()->IsActiveSelf()) << "now the second player chooses";
    buy(*cup.tournamentScrollViewTanks, TankType::Pinky, cup.buttonBuyCoinsTank);
    EXPECT_TRUE(cup.tournamentScrollViewTanks->IsChooseFirstTank());
    EXPECT_EQ(levels.currentSessionTankTypeLeftPlayer, TankType::Pinky);
    EXPECT_EQ(errors, Lines{});
}

TEST_F(CupsTest, ATournamentTakesTwoTanksThatHaveNotFoughtToday) {
    ProgressManager& progress = ProgressManager::Instance();
    // T34 is recorded under tournament 2, yet below it is refused in tournament 1, so a tank used
    // in one tournament is barred from another as well.
    progress.SetUsedTank({TankType::T34}, 2);
    progress.SetLastDateTournament(DateTime::Now(), 2);
    progress.AddGems(10, "test", "test");
    TournamentPopup& popup = UiManager::Instance().Get<TournamentPopup>();
    popup.Show("open_main_menu");
    Advance(20);
    TournamentSelectionPanel& first = *popup.tournamentPanels.front();
    EXPECT_TRUE(first.panelEnable->IsActiveSelf());
    EXPECT_TRUE(popup.tournamentPanels.back()->panelBlock->IsActiveSelf()) << "three tanks are too few";
    first.buttonSelect->OnClickButton();
    Advance(2);
    EXPECT_EQ(levels.CurrentChoosedTournament.number, 1);

    ScrollViewTanksController& tanks = *popup.tournamentScrollViewTanks;
    Look(tanks, TankType::T34);
    EXPECT_TRUE(popup.panelUsedTank->IsActiveSelf());
    EXPECT_FALSE(IsShown(popup.buttonSelectTank));
    Look(tanks, TankType::Mark1);
    const auto& tile = dynamic_cast<const TournamentButtonTankController&>(*tanks.GetCurrentButtonTank());
    EXPECT_TRUE(tile.health->IsActiveSelf());
    // stoi reads the leading digits and ignores what follows them, but throws if the text doesn't
    // begin with a number.
    EXPECT_GE(std::stoi(tile.textHealth->GetText()), 50);
    popup.buttonSelectTank->OnClickButton();
    EXPECT_TRUE(IsShown(popup.buttonCancelTank)) << "the choice can be cancelled";
    EXPECT_FALSE(IsShown(popup.buttonBattle));
    Advance(40);
    // Taps by position instead of calling a handler, so whatever now lies where buttonSelectTank
    // is gets the tap.
    Tap(GetMiddle(popup.buttonSelectTank->GetOwner()));
    EXPECT_TRUE(popup.tournamentScrollViewTanks->IsChooseFirstTank())
        << "a second tap at the same place doesn't cancel the choice";
    Look(tanks, TankType::Abrams);
    EXPECT_TRUE(IsShown(popup.buttonBattle));
    EXPECT_EQ(levels.currentSessionTankTypeLeftPlayer, TankType::Mark1);
    EXPECT_EQ(levels.currentSessionTankTypeRightPlayer, TankType::Abrams);
    EXPECT_EQ(errors, Lines{});
}

// Each tournament can be won once a day.
TEST_F(CupsTest, ATournamentIsOpenIfAllBeforeItWereWonToday) {
    ProgressManager& progress = ProgressManager::Instance();
    InGameAbTestData& tuning = progress.GetInGameAbTestData();
    // With both limits at 3, the number of tanks the player owns closes no tournament, and the
    // victory dates alone decide.
    tuning.TankCountForUnlockSecondTournamentMode = tuning.TankCountForUnlockThirdTournamentMode = 3;
    struct Case {
        std::array<double, 3> hoursSinceVictory;
        std::string panels;
    };
    constexpr double Never = 1000;
    // A victory counts for 24 hours, and a cup opens only while all before it count. With 23.9 and
    // 1 hours, both earlier cups pause and the third is ready. With 24.1 hours the first is ready
    // again, which closes the third, while the second, won an hour ago, still pauses.
    for (const Case& test :
         {Case{{Never, Never, Never}, "ready closed closed "}, Case{{1, Never, Never}, "pause ready closed "},
          Case{{23.9, 1, Never}, "pause pause ready "}, Case{{24.1, 1, Never}, "ready pause closed "},
          Case{{2, 1, 0}, "pause pause pause "}}) {
        for (int cup = 0; cup < 3; ++cup)
            progress.SetLastDateTournament(
                DateTime::Now().AddHours(-test.hoursSinceVictory[std::size_t(cup)]), cup + 1);
        TournamentPopup& popup = UiManager::Instance().Get<TournamentPopup>();
        popup.Show("open_main_menu");
        Advance(2);
        std::string panels;
        // The first active panel in this order names the state; a question mark stands for none of
        // the three and so fails the comparison.
        for (const auto& panel : popup.tournamentPanels)
            panels += panel->panelEnable->IsActiveSelf()         ? "ready "
                      : panel->panelUnready->IsActiveSelf()      ? "closed "
                      : panel->panelDefaultTimer->IsActiveSelf() ? "pause "
                                                                 : "? ";
        EXPECT_EQ(panels, test.panels);
        popup.Hide("close");
        Advance(40);
    }
}

TEST_F(CupsTest, GemsEndTheWaitForATournamentIfThatIsSwitchedOn) {
    ProgressManager& progress = ProgressManager::Instance();
    progress.GetInGameAbTestData().IsEnableResetTournament = true;
    progress.SetUsedTank({TankType::T34}, 1);
    progress.SetLastDateTournament(DateTime::Now(), 1);
    TournamentPopup& popup = UiManager::Instance().Get<TournamentPopup>();
    popup.Show("open_main_menu");
    const TournamentSelectionPanel& cup = *popup.tournamentPanels.front();
    // Ending the wait costs 10 gems. With 9 the click takes nothing, and 9 % 10 is 9; with 10 it
    // takes all, and 10 % 10 is 0. The 9 must come first, since success ends the wait and each
    // round expects panelResetTimer at its start.
    for (const int gems : {9, 10}) {
        progress.Gems = gems;
        Advance(2);
        EXPECT_TRUE(cup.panelResetTimer->IsActiveSelf());
        cup.buttonUnlockTournamentGem->OnClickButton();
        Advance(2);
        EXPECT_EQ(progress.Gems, gems % 10);
        EXPECT_EQ(cup.panelEnable->IsActiveSelf(), gems == 10);
        EXPECT_EQ(progress.GetUsedTank(1).empty(), gems == 10) << "its tanks are free again";
    }
    EXPECT_TRUE(UiManager::Instance().IsWidgetCreated<HardCurrencyShopPopup>())
        << "the popup tells how to get gems";
}

}
