#include "progress/TankStoreItem.h"

#include "progress/GUITank.h"
#include "progress/ProgressManager.h"

namespace GameFlow {

COMPONENT(TankStoreItem)

std::string TankStoreItem::GetShopItemID() const {
    return "tank." + std::string(NameOf(GetTank().type));
}

void TankStoreItem::SetBought(bool isBought) const {
    ProgressManager& progress = ProgressManager::Instance();
    const bool isNew = isBought && !ShopItem::IsBought();
    if (isNew)
        progress.AddNewTank(GetTank().type);
    ShopItem::SetBought(isBought);
    if (isNew)
        progress.SendUnlockedModes();
}

bool TankStoreItem::CanBuyForCoins() const {
    return GetTank().buyType == TankShopType::Usual;
}

std::string TankStoreItem::GetContentTypeForAnalytics() const {
    return GetTank().GetNameTankForAnalytics();
}

const GUITank& TankStoreItem::GetTank() const {
    return *GetOwner().Find<GUITank>();
}

}
