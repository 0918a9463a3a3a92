/*
 * Drives the main menu through its states, mode buttons, tournaments, choice of two tanks and
 * chest offer, then checks what is shown, chosen or paid. Open sets battles and tanks before it
 * shows the menu; results of a last level go directly into the LevelManager singleton, also before
 * Open. Checks right after a call cover changes that must be immediate, while Wait lets game time
 * pass for those that take longer. The last test needs no game and walks through a selection path
 * alone.
 */
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/ResultScreenType.h"
#include "foundation/kinds/TankType.h"
#include "foundation/windows/AdvancedAnimatedUiWidget.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/GameManager.h"
#include "gameflow/GUIScreenManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ChestsType.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"
#include "progress/RouletteManager.h"
#include "progress/TankStoreItem.h"
#include "tests/GameTest.h"
#include "ui/chests/RoulettePopup.h"
#include "ui/legacy/menu/ButtonWithNotification.h"
#include "ui/legacy/menu/MainMenu.h"
#include "ui/legacy/menu/MainMenuState.h"
#include "ui/legacy/menu/proposals/ProposalChestOfCoins.h"
#include "ui/legacy/menu/SelectTournamentRightPanelState.h"
#include "ui/legacy/menu/TankInfoZone.h"
#include "ui/legacy/menu/TankSelectionPath.h"
#include "ui/legacy/menu/TournamentSelectionPanel.h"
#include "ui/legacy/menu/UniversalButton.h"
#include "ui/result/TournamentResultPanel.h"

namespace GameFlow {
namespace {

class OlderMenuTest : public GameTest {
protected:
    // Buys the tanks with the indexes 1 to tanks - 1 and leaves index 0 alone: Open(5, 2) buys
    // just allTanks[1]. The progress is set before Show, so the menu appears with it in place.
    MainMenu& Open(int battles, int tanks = 1) {
        progress.SetBattleCount(battles);
        for (int i = 1; i < tanks; ++i)
            ContentManager::Instance().allTanks[i]->GetTankStoreItem()->SetBought(true);
        MainMenu& menu = UiManager::Instance().Get<MainMenu>();
        menu.Show();
        Wait(0.5);
        return menu;
    }

    // Splits the time into steps of 0.05 seconds, so that animations and delays see short frames
    // instead of one long one. Ten such steps add up to slightly less than 0.5 in floating point,
    // so Wait(0.5) makes an eleventh: a wait can be one step longer than asked.
    void Wait(double seconds) {
        for (double passed = 0; passed < seconds; passed += 0.05)
            game.loop.Advance(0.05);
    }

    // The path starts at the object of the menu and must exist, as must the component, because
    // neither result is checked. Inactive parts are included, so a part of a state that isn't
    // shown yet can be found too.
    template<typename T>
    static T& FindBelow(const MainMenu& menu, const char* path) {
        return *menu.GetOwner().FindChild(path)->FindInChildren<T>(Inactive::Include);
    }

    ProgressManager& progress = ProgressManager::Instance();
};

// Follows the stack of states: initial, tournament, choice of tanks. The request for the single
// player state has no effect while tanks are being chosen, so one ReturnMenu leads back to the
// tournament. SetDefaultMenuState drops both upper states at once.
TEST_F(OlderMenuTest, OnlyTheStateOnTopIsActive) {
    MainMenu& menu = Open(5, 2);
    menu.SetMenuState(*menu.tournamentState);
    menu.SetTournamentTankSelectionState();
    EXPECT_FALSE(menu.tournamentState->IsActive());
    menu.SetMenuState(*menu.singlePlayerState);
    EXPECT_TRUE(menu.tournamentTankSelectionState->IsActive()) << "only one choice of tanks can be active";
    EXPECT_FALSE(menu.dailyMissionsButton->GetOwner().IsActiveSelf());
    menu.ReturnMenu();
    EXPECT_TRUE(menu.tournamentState->IsActive());
    EXPECT_TRUE(menu.backButton->GetOwner().IsActiveSelf());
    menu.SetTournamentTankSelectionState();
    menu.SetDefaultMenuState();
    EXPECT_TRUE(menu.initialState->IsActive());
    EXPECT_FALSE(menu.tournamentTankSelectionState->IsActive());
    menu.ReturnMenu();
    EXPECT_TRUE(menu.initialState->IsActive()) << "the first state can't be left";
    EXPECT_TRUE(menu.settingsButton->GetOwner().IsActiveSelf());
    // The logo and the tank name are checked half a second after the change of state, unlike the
    // states and buttons above, which must change at once.
    Wait(0.5);
    EXPECT_TRUE(menu.logoWidget->root->IsActiveSelf());
    EXPECT_FALSE(menu.tankNameWidget->root->IsActiveSelf());
    EXPECT_EQ(errors, Lines{});
}

// Starts one battle short of the five that the friends mode needs, with one tank of the two that
// the cups need.
TEST_F(OlderMenuTest, AModeIsMarkedAsNewAfterTheBattleThatUnlocksIt) {
    const MainMenu& menu = Open(4);
    const UniversalButton& friends = *menu.GetButtonByType(MenuButtonType::LocalMultiplayer);
    const UniversalButton& cups = *menu.GetButtonByType(MenuButtonType::Tournament);
    EXPECT_EQ(friends.text->GetText(), "4/5 battles");
    EXPECT_TRUE(friends.disableOnClickEvent);
    // The count is raised before the events, so that listeners already read 5. The event for
    // battle 6 shows that the mark stays after a further battle and isn't tied to the very last
    // one.
    progress.SetBattleCount(5);
    ProgressManager::OnMatchEnded(5);
    ProgressManager::OnMatchEnded(6);
    EXPECT_EQ(friends.text->GetText(), "Friends");
    EXPECT_TRUE(friends.notification->IsActiveSelf());
    EXPECT_EQ(cups.text->GetText(), "1/2 tanks");
    ContentManager::Instance().allTanks[1]->GetTankStoreItem()->SetBought(true);
    EXPECT_EQ(cups.text->GetText(), "Cups") << "the second tank unlocks the mode";
}

// The type, result and tournament of the last level must be set before Open, because they make the
// menu start in the reward state instead of the initial one.
TEST_F(OlderMenuTest, TheChestOfATournamentLeadsBackAndIsNotGivenTwice) {
    LevelManager& levels = LevelManager::Instance();
    levels.LastLevelType = LevelType::LevelTournament;
    levels.LastLevelResultType = ResultScreenType::Win;
    levels.CurrentChoosedTournament = levels.tournamentInfo.at(2);
    const MainMenu& menu = Open(5);
    EXPECT_TRUE(menu.tournamentRewardState->IsActive());
    SimpleButton& claim = *FindBelow<TournamentResultPanel>(menu, "Safe/Reward").claimButton;
    // Claiming here must leave the count of crystal chests at 0. The way back to the initial state
    // takes time, hence the wait before it is checked.
    claim.onClick();
    EXPECT_EQ(progress.GetChestsCountByType(ChestsType::Crystal), 0);
    Wait(1.5);
    EXPECT_TRUE(menu.initialState->IsActive());
    EXPECT_EQ(errors, Lines{});
}

TEST_F(OlderMenuTest, ATournamentIsOpenOnlyIfThePreviousOneWasPlayedToday) {
    MainMenu& menu = Open(5, 5);
    // Marks tournament 1 as played ten hours ago. That closes its own panel and opens the one
    // after it, while the third stays closed because the second wasn't played.
    progress.SetLastDateTournament(DateTime::Now().AddHours(-10), 1);
    menu.SetMenuState(*menu.tournamentState);
    Wait(0.2);
    const auto panels =
        menu.GetOwner().FindChild("Safe/Cups")->FindAllInChildren<GUI::Canvas::TournamentSelectionPanel>();
    // Stops here if a panel is missing, since the indexes below would be out of range.
    ASSERT_EQ(panels.size(), 3);
    // Looks at the whole hierarchy, so a button also counts as closed if a parent hides it.
    const auto isOpen = [&](int i) {
        return panels[i]->GetSelectTournamentButton().GetOwner().IsActiveInHierarchy();
    };
    EXPECT_FALSE(isOpen(0)) << "it was played today";
    EXPECT_TRUE(isOpen(1));
    EXPECT_FALSE(isOpen(2));
    panels[1]->GetSelectTournamentButton().onClick();
    // Panels are indexed from 0 but tournaments are numbered from 1, so panels[1] chooses number
    // 2.
    EXPECT_EQ(LevelManager::Instance().CurrentChoosedTournament.number, 2);
    EXPECT_TRUE(menu.tournamentTankSelectionState->IsActive());
}

TEST_F(OlderMenuTest, TwoPlayersChooseTheirTanksAndFight) {
    MainMenu& menu = Open(5);
    menu.SetMenuState(*menu.localMultiplayerState);
    Wait(1);
    TankInfoZone& zone = FindBelow<TankInfoZone>(menu, "Safe/Friends");
    // The same zone serves both players in turn: the first call fills the left player, the second
    // the right one. No other tank is picked in between, so both get the Abrams.
    zone.SelectTank();
    EXPECT_EQ(LevelManager::Instance().currentSessionTankTypeLeftPlayer, TankType::Abrams);
    zone.SelectTank();
    EXPECT_EQ(LevelManager::Instance().currentSessionTankTypeRightPlayer, TankType::Abrams);
    Wait(0.5);
    EXPECT_EQ(GameManager::Instance().GetCurrentGameState(), GameState::Versus);
    EXPECT_FALSE(UiManager::Instance().IsWidgetCreated<MainMenu>()) << "the menu closes for the match";
    EXPECT_EQ(errors, Lines{});
}

// The offer costs 800 coins: 1000 before, 200 after. The chest is counted at once, before the
// roulette shows it, and the second OpenProposal must change neither the coins nor the opening
// under way.
TEST_F(OlderMenuTest, AChestForCoinsIsPaidOnceAndOpensAtOnce) {
    GUIScreenManager::Instance();
    progress.Coins = 1000;
    auto& offer = *Instantiate(game.templates.Get("ProposalPanel.ChestOfCoins"), Open(5).GetOwner())
                       .Find<ProposalChestOfCoins>();
    EXPECT_FALSE(offer.IsActive());
    offer.OpenProposal();
    EXPECT_TRUE(offer.IsActive());
    EXPECT_EQ(progress.Coins, 200);
    EXPECT_EQ(progress.GetChestsCountByType(ChestsType::Gold), 1)
        << "the player gets the chest before it opens";
    offer.OpenProposal();
    Wait(4);
    EXPECT_EQ(UiManager::Instance().CurrentWidget(), &UiManager::Instance().Get<RoulettePopup>());
    EXPECT_EQ(progress.Coins, 200);
    // Ends the scrolling of the roulette by hand. This callback is what closes the offer.
    RouletteManager::Instance().CallBackAfterScrollEnd();
    EXPECT_FALSE(offer.IsActive());
    EXPECT_EQ(errors, Lines{});
}

// NextStep returns true while it reaches a further step of the path. After the second player it
// returns false, and the path falls back to the plain choice of one tank.
TEST(TankSelectionPathTest, AsksForASingleTankAfterTheLastStep) {
    VsFriendSelectionPath path;
    path.Begin();
    EXPECT_EQ(path.GetSelectionLabel(), "ui.screen.garagemenu.playeronechoose.label");
    EXPECT_TRUE(path.NextStep());
    EXPECT_EQ(path.GetSelectionType(), TankSelectionType::VsFriendSecond);
    EXPECT_FALSE(path.NextStep());
    EXPECT_EQ(path.GetSelectionLabel(), "choose tank");
    EXPECT_EQ(path.GetSelectionType(), TankSelectionType::Simple);
}

}
}
