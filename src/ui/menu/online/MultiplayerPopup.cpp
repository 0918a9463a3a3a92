/*
 * Lets the player pick a tank in a scroll view and starts an online match with it, after a
 * purchase if the tank isn't open yet. Each change in the view updates the icon, the price and the
 * visible button. StartBattle saves the tank, and Prepare offers it again next time.
 */
#include "ui/menu/online/MultiplayerPopup.h"

#include "foundation/kinds/LevelType.h"
#include "foundation/LocalizationManager.h"
#include "foundation/windows/buttons/NormalButton.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"
#include "ui/menu/tanks/BuyTankForCoins.h"
#include "ui/menu/tanks/ScrollViewTanksController.h"
#include "ui/menu/VXWrapper.h"

namespace GameFlow {

COMPONENT(MultiplayerPopup)

void MultiplayerPopup::OnCreate() {
    Popup::OnCreate();
    buttonHidePopup->OnClickButton.Add(this, [this] { Hide("close"); });
    buttonBattle->OnClickButton.Add(this, &MultiplayerPopup::StartBattle);
    buttonBuyCoinsTank->OnClickButton.Add(this, &MultiplayerPopup::BuyTankClicked);
    scrollViewTanks->OnChangeTank.Add(this, &MultiplayerPopup::UpdateViewTank);
}

// Selects the tank of the latest online match, unless the player has chosen another tank in the hangar since.
void MultiplayerPopup::Prepare() {
    // If the last match was played with tank 7 while the story tank was 3, then 7 is selected
    // again as long as the story tank is still 3. Once it is 5, the selection stays as it is.
    if (_lastStoryTank == ProgressManager::Instance().StoryModeTank)
        VXWrapper::SetSelectedTank(ContentManager::Instance().GetChosenTank(TankType(_lastTank.Get())));
    scrollViewTanks->UpdateViewTanks();
}

void MultiplayerPopup::UpdateViewTank(TankType tankType) {
    const GUITank& tank = *ContentManager::Instance().GetTankByType(tankType);
    iconTank->SetDrawing(ScrollViewTanksController::GetSpriteTank(tankType));
    buttonBattle->GetOwner().SetActive(tank.IsOpenTank());
    // At most one of the two buttons is visible. A closed tank of another shop type shows neither.
    buttonBuyCoinsTank->GetOwner().SetActive(!tank.IsOpenTank() && tank.buyType == TankShopType::Usual);
    textPriceBuyForCoins->SetText(LocalizationManager::FormatAmount(tank.GetPriceInCoins()));
}

void MultiplayerPopup::StartBattle() {
    const TankType tank = scrollViewTanks->GetCurrentSelectTankType();
    // Prepare needs both values from the same moment, so they are written together.
    _lastTank = int(tank);
    _lastStoryTank = ProgressManager::Instance().StoryModeTank.Get();
    VXWrapper::SetPlayerTankLeft(tank);
    VXWrapper::StartGame(LevelType::Multiplayer);
    Hide("accept");
}

void MultiplayerPopup::BuyTankClicked() {
    BuyTankForCoins(
        scrollViewTanks->GetCurrentSelectTankType(), [this] { StartBattle(); });
}

}
