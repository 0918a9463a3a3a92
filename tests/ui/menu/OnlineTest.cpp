/*
 * Plays the online mode up to the start of a match: choosing and buying a tank, keeping that
 * choice, pressing the battle button without a server, and cancelling a search. The tests act on
 * the popups through their buttons and controllers and read the outcome from LevelManager, the
 * progress or the next window. Popups are fetched by Get, which creates them, and are given frames
 * to open and close.
 */
#include "foundation/EventsDispatcher.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/TankType.h"
#include "foundation/windows/buttons/NormalButton.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"
#include "progress/TankStoreItem.h"
#include "tests/GameTest.h"
#include "ui/menu/messages/UniversalPopup.h"
#include "ui/menu/online/MatchSearchPopup.h"
#include "ui/menu/online/MultiplayerPopup.h"
#include "ui/menu/tanks/BaseButtonTankController.h"
#include "ui/menu/tanks/ScrollViewTanksController.h"
#include "ui/menu/VXWrapper.h"

namespace GameFlow {

class OnlineTest : public GameTest {
protected:
    static bool IsShown(const Ref<NormalButton>& button) { return button->GetOwner().IsActiveSelf(); }

    LevelManager& levels = LevelManager::Instance();
};

TEST_F(OnlineTest, BuyingATankStartsTheMatchWithIt) {
    MultiplayerPopup& popup = UiManager::Instance().Get<MultiplayerPopup>();
    popup.Show("open_main_menu");
    Advance(20);
    EXPECT_TRUE(IsShown(popup.buttonBattle));
    EXPECT_FALSE(IsShown(popup.buttonBuyCoinsTank));

    constexpr TankType Wanted = TankType::Koalitsia;
    const GUITank& tank = *ContentManager::Instance().GetTankByType(Wanted);
    popup.scrollViewTanks->OnSelectTank(*popup.scrollViewTanks->TankButtons().at(Wanted), Wanted);
    EXPECT_FALSE(IsShown(popup.buttonBattle));
    EXPECT_TRUE(IsShown(popup.buttonBuyCoinsTank));
    EXPECT_EQ(popup.textPriceBuyForCoins->GetText(), std::to_string(tank.GetPriceInCoins()));

    ProgressManager& progress = ProgressManager::Instance();
    // Twice the price would let a second purchase succeed if the second click counted: with a
    // price of 1000, one purchase leaves 1000 of 2000 and two leave nothing. The comparison relies
    // on a player who starts with no coins.
    progress.AddCoins(2 * tank.GetPriceInCoins(), "test", "test");
    popup.buttonBuyCoinsTank->OnClickButton();
    popup.buttonBuyCoinsTank->OnClickButton();
    EXPECT_EQ(progress.Coins, tank.GetPriceInCoins()) << "the tank is paid once";
    EXPECT_TRUE(tank.IsOpenTank());
    EXPECT_EQ(levels.currentLevelType, LevelType::Multiplayer);
    EXPECT_EQ(levels.currentSessionTankTypeLeftPlayer, Wanted);
    EXPECT_EQ(errors, Lines{});
}

TEST_F(OnlineTest, TheTankOfTheLastMatchIsSelectedUntilTheHangarChangesIt) {
    for (const TankType type : {TankType::Koalitsia, TankType::T34})
        ContentManager::Instance().GetTankByType(type)->GetTankStoreItem()->SetBought(true);
    // The return type is spelled out because the lambda would otherwise return the popup by value
    // instead of a reference to it.
    const auto open = [this]() -> MultiplayerPopup& {
        MultiplayerPopup& popup = UiManager::Instance().Get<MultiplayerPopup>();
        popup.Show("open_main_menu");
        Advance(20);
        return popup;
    };
    const auto close = [this](MultiplayerPopup& popup) {
        popup.Hide("close");
        Advance(60);
    };
    MultiplayerPopup& first = open();
    ScrollViewTanksController& tanks = *first.scrollViewTanks;
    tanks.OnSelectTank(*tanks.TankButtons().at(TankType::Koalitsia), TankType::Koalitsia);
    first.buttonBattle->OnClickButton();
    Advance(60);
    EXPECT_EQ(VXWrapper::GetSelectedTank().type, TankType::Abrams) << "the story keeps its tank";

    VXWrapper::SetStoryModeTank(TankType::Abrams);  // As when the player only looks into the hangar.
    MultiplayerPopup& second = open();
    EXPECT_EQ(second.scrollViewTanks->GetCurrentSelectTankType(), TankType::Koalitsia);
    close(second);

    VXWrapper::SetStoryModeTank(TankType::T34);
    // Makes the choice of the hangar count. Setting the tank alone, as above, left the tank of the
    // last online match selected; after both calls the popup offers the T34.
    VXWrapper::SelectStoryModeTank();
    EXPECT_EQ(open().scrollViewTanks->GetCurrentSelectTankType(), TankType::T34);
}

TEST_F(OnlineTest, WithoutAServerTheBattleButtonSaysWhatIsMissing) {
    UiManager& windows = UiManager::Instance();
    // std::pair turns both string literals into const char*, so the rows have one type in spite of
    // their different lengths. The message is expected to show the key itself as its text.
    for (const auto& [network, header] :
         {std::pair(Reachability::None, "ui.popup.nonetwork.header"),
          std::pair(Reachability::LocalNetwork, "ui.popup.noserver.header")}) {
        game.device.options.reachability = network;
        MultiplayerPopup& popup = windows.Get<MultiplayerPopup>();
        popup.Show("open_main_menu");
        Advance(60);
        Tap(GetMiddle(popup.buttonBattle->GetOwner()));
        Advance(60);
        UniversalPopup* message = windows.IsWidgetCreated<UniversalPopup>();
        ASSERT_TRUE(message) << header;
        EXPECT_EQ(message->header->GetText(), header);
        message->Hide();
        Advance(60);
    }
}

TEST_F(OnlineTest, ASearchCanBeCancelled) {
    int cancelled = 0;
    EventsDispatcher::Instance().OnCancelLoadGame.Add(this, [&] { ++cancelled; });
    // A Ref, not a plain reference, so that the test can ask whether the popup still exists after
    // it has closed. Result is read before the frames in which the popup goes away.
    const Ref<MatchSearchPopup> searching = UiManager::Instance().Get<MatchSearchPopup>();
    searching->Show("start_game");
    Advance(20);
    searching->cancelButtons.front()->onClick();
    EXPECT_EQ(searching->Result, "close");
    Advance(20);
    EXPECT_FALSE(searching);
    EXPECT_EQ(cancelled, 1) << "the menu takes touches again";
    EXPECT_EQ(errors, Lines{});
}

}
