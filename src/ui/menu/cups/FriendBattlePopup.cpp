/*
 * Lets two players choose tanks one after the other from the same list. The list controller holds
 * whose turn it is, and its events lead to UpdateViewButtons, which stores the highlighted tank
 * for the current player and redraws the buttons and hints. A purchase continues the same
 * sequence: it confirms the first player's tank or starts the battle.
 */
#include "ui/menu/cups/FriendBattlePopup.h"

#include "foundation/kinds/LevelType.h"
#include "foundation/LocalizationManager.h"
#include "foundation/windows/buttons/NormalButton.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "ui/menu/tanks/BuyTankForCoins.h"
#include "ui/menu/tanks/FriendBattleScrollViewTanksController.h"
#include "ui/menu/VXWrapper.h"

namespace GameFlow {

COMPONENT(FriendBattlePopup)

void FriendBattlePopup::OnCreate() {
    Popup::OnCreate();
    buttonHidePopup->OnClickButton.Add(
        this, [this] { Hide("close"); });
    buttonSelectTank->OnClickButton.Add(this, [this] { friendBattleScrollViewTanks->OnChooseTank(); });
    buttonBattle->OnClickButton.Add(this, &FriendBattlePopup::StartBattle);
    buttonBuyCoinsTank->OnClickButton.Add(this, &FriendBattlePopup::BuyTankClicked);
    friendBattleScrollViewTanks->OnChangeTank.Add(this, &FriendBattlePopup::UpdateViewButtons);
    friendBattleScrollViewTanks->OnSelectTankFriedBattle.Add(this, &FriendBattlePopup::UpdateViewButtons);
}

void FriendBattlePopup::Prepare() {
    panelActivateFirstTank->SetActive(true);
    panelDeactivateFirstTank->SetActive(false);
    panelActivateSecondTank->SetActive(false);
    panelDeactivateSecondTank->SetActive(true);
    friendBattleScrollViewTanks->ResetScrollViewTanksController();
}

void FriendBattlePopup::UpdateViewButtons(TankType tankType) {
    // Both are called for each change, but their checks on the turn let at most one of them act.
    // They run before the check for ownership, so a locked tank is stored as well; the hidden
    // battle button keeps it from being started.
    ChangeFistTank(tankType);
    ChangeSecondTank(tankType);
    const GUITank& tank = *ContentManager::Instance().GetTankByType(tankType);
    const bool isOpen = tank.IsOpenTank();
    // IsChooseFirstTank is true once the first player has chosen, so it means that the second
    // player's turn has come.
    const bool isSecondTurn = friendBattleScrollViewTanks->IsChooseFirstTank();
    buttonBattle->GetOwner().SetActive(isOpen && isSecondTurn);
    buttonSelectTank->GetOwner().SetActive(isOpen && !isSecondTurn);
    buttonBuyCoinsTank->GetOwner().SetActive(!isOpen && tank.buyType == TankShopType::Usual);
    textPriceBuyForCoins->SetText(LocalizationManager::FormatAmount(tank.GetPriceInCoins()));

    ribbon->SetDrawing(isSecondTurn ? "ribbon-red" : "ribbon-blue");
    // In the first turn the light at index 0 is on and the one at index 1 is off; in the second
    // turn they swap.
    for (std::size_t i = 0; i < turns.size(); ++i)
        turns[i]->SetActive(isSecondTurn == (i == 1));

    // The keys name the wrong colours: redpalyer is the blue player 1, and bluepalyer is the red player 2.
    const std::string player = LocalizationManager::LocalizedStringOrSource(
        isSecondTurn ? "ui.popup.friendbattle.bluepalyer" : "ui.popup.friendbattle.redpalyer");
    textChooseTank->SetText(
        LocalizationManager::LocalizedFormat("ui.popup.friendbattle.chooseplayer", {player}));
}

void FriendBattlePopup::ChangeFistTank(TankType tankType) {
    if (friendBattleScrollViewTanks->IsChooseFirstTank())
        return;
    VXWrapper::SetPlayerTankLeft(tankType);
    iconFirstTank->SetDrawing(ScrollViewTanksController::GetSpriteTank(tankType));
}

void FriendBattlePopup::ChangeSecondTank(TankType tankType) {
    // Ignores changes before the first player has chosen and after the second choice is made.
    if (!friendBattleScrollViewTanks->IsChooseFirstTank() ||
        friendBattleScrollViewTanks->IsChooseSecondTank())
        return;
    VXWrapper::SetPlayerTankRight(tankType);
    panelActivateSecondTank->SetActive(true);
    panelDeactivateSecondTank->SetActive(false);
    iconSecondTank->SetDrawing(ScrollViewTanksController::GetSpriteTank(tankType));
}

void FriendBattlePopup::StartBattle() {
    // Must come before Hide, which selects the story tank again: StartGame has by then copied the
    // selected tank to LevelManager.
    VXWrapper::StartGame(LevelType::OneVsOneLevel);
    Hide("start_game");
}

void FriendBattlePopup::BuyTankClicked() {
    BuyTankForCoins(
        friendBattleScrollViewTanks->GetCurrentSelectTankType(), [this] { OnPurchaseTank(); });
}

void FriendBattlePopup::OnPurchaseTank() {
    friendBattleScrollViewTanks->TakeOffPadlock();
    // The second player's tank was already stored when it was highlighted, so the battle can start
    // directly. In the first turn the purchase counts as pressing the select button and passes the
    // turn on.
    if (friendBattleScrollViewTanks->IsChooseFirstTank())
        StartBattle();
    else
        friendBattleScrollViewTanks->OnChooseTank();
}

}
