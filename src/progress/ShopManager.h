#pragma once

#include "foundation/SingletonComponent.h"

#include <string>
#include <vector>

namespace GameFlow {

class ShopItem;

/// What coins buy besides tanks: templates/managers/ShopManager.yaml.
class ShopManager : public SingletonComponent<ShopManager> {
    FIELDS(ShopManager, SingletonComponent<ShopManager>, storeItems)

public:
    std::vector<Template<ShopItem>> storeItems;

    /// The item of that name, or null.
    static const ShopItem* GetShopItem(const std::string& itemId) {
        return Instance().GetStoreItemByID(itemId);
    }
    const ShopItem* GetStoreItemByID(const std::string& itemId) const;
};

}
