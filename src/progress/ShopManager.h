#pragma once

#include "foundation/SingletonComponent.h"

#include <string>
#include <vector>

namespace GameFlow {

class ShopItem;

/// What the player can buy with coins, except tanks, as templates/managers/ShopManager.yaml lists it.
class ShopManager : public SingletonComponent<ShopManager> {
    FIELDS(ShopManager, SingletonComponent<ShopManager>, storeItems)

public:
    std::vector<Template<ShopItem>> storeItems;

    /// Returns the item with this identifier, or null.
    static const ShopItem* GetShopItem(const std::string& itemId) {
        return Instance().GetStoreItemByID(itemId);
    }
    const ShopItem* GetStoreItemByID(const std::string& itemId) const;
};

}
