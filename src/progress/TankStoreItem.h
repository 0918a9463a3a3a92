#pragma once

#include "progress/ShopItem.h"

namespace GameFlow {

class GUITank;

/// The price of a tank, beside its GUITank. Who buys it can drive it.
class TankStoreItem : public ShopItem {
    FIELDS(TankStoreItem, ShopItem, openWithoutPurchase)

public:
    bool openWithoutPurchase = false;  ///< Everybody has it from the start.

    const GUITank& GetCachedGuiTank() const;  ///< What it sells.

    std::string GetShopItemID() const override;
    bool IsBought() const override { return openWithoutPurchase || ShopItem::IsBought(); }
    void SetBought(bool isBought) const override;
    bool CanBuyForCoins() const override;

    std::string GetContentTypeForAnalytics() const override;
    std::string GetPurchaseTypeForAnalytics() const override { return "tank"; }
};

}
