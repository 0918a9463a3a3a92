#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Something that the player can buy with coins. Whether that has happened is stored under its name.
class ShopItem : public Component {
    FIELDS(ShopItem, Component, shopItemID, canBuyForCoins, priceCoins)

public:
    std::string shopItemID;
    bool canBuyForCoins = false;
    int priceCoins = 512;

    /// The key under which the store keeps whether it was bought.
    virtual std::string GetShopItemID() const { return shopItemID; }
    virtual bool IsBought() const;
    virtual void SetBought(bool isBought) const;
    virtual bool CanBuyForCoins() const { return canBuyForCoins; }

    std::string GetPriceCoinsString() const { return std::to_string(priceCoins); }
    bool IsEnoughCoins() const;

    /// Pays and buys, and tells whether that was possible.
    void BuyForCoins(const std::function<void(bool)>& callback = {}, int amount = 1) const;

    // What reports call it.
    virtual std::string GetContentTypeForAnalytics() const { return {}; }
    virtual std::string GetPurchaseTypeForAnalytics() const { return {}; }
};

}
