/*
 * Searches the templates one after another, so the first of several items with the same identifier
 * wins.
 */
#include "progress/ShopManager.h"

#include "progress/ShopItem.h"

namespace GameFlow {

COMPONENT(ShopManager)

const ShopItem* ShopManager::GetStoreItemByID(const std::string& itemId) const {
    for (const Template<ShopItem>& item : storeItems)
        if (item->GetShopItemID() == itemId)
            return item.Get();
    return nullptr;
}

}
