/*
 * Sells an item for coins and remembers the purchase as a flag under the item's id.
 */
#include "progress/ShopItem.h"

#include "foundation/CustomPlayerPrefs.h"
#include "progress/GarageChangesHandler.h"
#include "progress/ProgressManager.h"
#include "services/analytics/AnalyticsManager.h"

namespace GameFlow {

COMPONENT(ShopItem)

bool ShopItem::IsBought() const {
    return CustomPlayerPrefs::GetBool(GetShopItemID());
}

void ShopItem::SetBought(bool isBought) const {
    CustomPlayerPrefs::SetBool(GetShopItemID(), isBought);
}

bool ShopItem::IsEnoughCoins() const {
    return ProgressManager::Instance().Coins >= priceCoins;
}

void ShopItem::BuyForCoins(const std::function<void(bool)>& callback, int amount) const {
    // If either condition fails, coins and flag stay unchanged and the callback receives false.
    const bool canBuy = CanBuyForCoins() && IsEnoughCoins();
    if (canBuy) {
        // The amount is only passed on and doesn't multiply the price.
        ProgressManager::Instance().AddCoins(-priceCoins, "buy", AnalyticsManager::GetScreenName(),
                                             GetContentTypeForAnalytics(), amount);
        SetBought(true);
        // Follows SetBought, so that code run by this call already finds the item bought.
        GarageChangesHandler::Instance().OnUpdateStatesNotification();
    }
    if (callback)
        callback(canBuy);
}

}
