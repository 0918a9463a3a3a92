/*
 * Connects the purchase of a tank with the GUITank on the same object, which supplies the type,
 * the way of buying and the name for analytics. ShopItem keeps the purchase itself, while
 * SetBought also gives the tank to the player.
 */
#include "progress/TankStoreItem.h"

#include "progress/GUITank.h"
#include "progress/ProgressManager.h"
#include "progress/RouletteManager.h"
#include "services/analytics/AnalyticsManager.h"

namespace GameFlow {

COMPONENT(TankStoreItem)

std::string TankStoreItem::GetShopItemID() const {
    return shopItemID.empty() ? "tank." + std::string(NameOf(GetCachedGuiTank().type)) : shopItemID;
}

void TankStoreItem::SetBought(bool isBought) const {
    // This asks the base class, because the override is also true for openWithoutPurchase. It must
    // run before ShopItem::SetBought below; a repeated call then neither adds the tank nor reports
    // the purchase again.
    if (isBought && !ShopItem::IsBought()) {
        ProgressManager::Instance().AddNewTank(GetCachedGuiTank().type);
        AnalyticsManager::Instance().SendItemFlowEvent("buy/mainmenu/soft_currency/" +
                                                           GetPurchaseTypeForAnalytics() + "/" +
                                                           GetContentTypeForAnalytics(),
                                                       1, "buy_tank", "tank", "shop");
    }
    ShopItem::SetBought(isBought);
    RouletteManager::Instance().ClearTanksAndWeaponsLists();
}

bool TankStoreItem::CanBuyForCoins() const {
    return GetCachedGuiTank().buyType == TankShopType::Usual;
}

std::string TankStoreItem::GetContentTypeForAnalytics() const {
    return GetCachedGuiTank().GetNameTankForAnalytics();
}

const GUITank& TankStoreItem::GetCachedGuiTank() const {
    return GetOwner().Get<GUITank>();
}

}
