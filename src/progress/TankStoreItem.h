#pragma once

#include "progress/ShopItem.h"

namespace GameFlow {

class GUITank;

/// The price of a tank, in the same template as the GUITank. After the purchase the player can use the tank.
class TankStoreItem : public ShopItem {
    FIELDS(TankStoreItem, ShopItem, openWithoutPurchase)

public:
    bool openWithoutPurchase = false;  ///< If true, every player has the tank from the start.

    const GUITank& GetCachedGuiTank() const;

    /// Without a shopItemID in the template, returns a key with the tank's type.
    std::string GetShopItemID() const override;
    bool IsBought() const override { return openWithoutPurchase || ShopItem::IsBought(); }
    void SetBought(bool isBought) const override;
    bool CanBuyForCoins() const override;

    std::string GetContentTypeForAnalytics() const override;
    std::string GetPurchaseTypeForAnalytics() const override { return "tank"; }
};

}
