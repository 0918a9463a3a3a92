#include "progress/TankStoreItem.h"

#include "progress/GUITank.h"
#include "progress/ProgressManager.h"

namespace GameFlow {

COMPONENT(TankStoreItem)

void TankStoreItem::SetBought(bool isBought) const {
    if (isBought && !ShopItem::IsBought())
        ProgressManager::Instance().AddNewTank(GetTank().type);
    ShopItem::SetBought(isBought);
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
