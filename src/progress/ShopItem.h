#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Something that the player can buy with coins. The purchase is saved.
class ShopItem : public Component {
    FIELDS(ShopItem, Component, shopItemID, canBuyForCoins, priceCoins)

public:
    std::string shopItemID;
    bool canBuyForCoins = false;
    int priceCoins = 512;

    virtual std::string GetShopItemID() const { return shopItemID; }  ///< The key of the stored purchase.
    virtual bool IsBought() const;
    virtual void SetBought(bool isBought) const;
    virtual bool CanBuyForCoins() const { return canBuyForCoins; }

    std::string GetPriceCoinsString() const { return std::to_string(priceCoins); }
    bool IsEnoughCoins() const;

    /// Pays for the item and marks it as bought. Calls back with false if the player can't buy it. The amount
    /// is only reported.
    void BuyForCoins(const std::function<void(bool)>& callback = {}, int amount = 1) const;

    // Names of this kind of item in analytics reports.
    virtual std::string GetContentTypeForAnalytics() const { return {}; }
    virtual std::string GetPurchaseTypeForAnalytics() const { return {}; }
};

}
