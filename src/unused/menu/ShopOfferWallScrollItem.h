#pragma once

#include "ui/shop/ShopScrollItem.h"

namespace GameFlow {

/// Leads from the shop to the offers of other games, which pay in gems. There are none yet, so the shop has
/// no such column.
class ShopOfferWallScrollItem : public ShopScrollItem {
    FIELDS(ShopOfferWallScrollItem, ShopScrollItem)

protected:
    void GetButton_OnClick() override;
};

}
