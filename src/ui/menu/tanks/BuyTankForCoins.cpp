#include "ui/menu/tanks/BuyTankForCoins.h"

#include "foundation/windows/UiManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/TankStoreItem.h"
#include "ui/menu/currency/SoftCurrencyShopPopup.h"

namespace GameFlow {

// Does nothing if the player has the tank already, because the button can be pressed twice.
void BuyTankForCoins(TankType type, const std::function<void()>& onBought) {
    const GUITank* tank = ContentManager::Instance().GetTankByType(type);
    if (!tank || tank->buyType != TankShopType::Usual || tank->IsBought())
        return;
    tank->GetTankStoreItem()->BuyForCoins([&](bool isBought) {
        if (!isBought)
            return UiManager::Instance().Get<SoftCurrencyShopPopup>().Show("popup");
        onBought();
    });
}

}
