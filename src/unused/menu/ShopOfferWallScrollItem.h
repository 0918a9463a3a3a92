#pragma once

#include "ui/shop/ShopScrollItem.h"

namespace GameFlow {

/// A column of the shop that leads to the offers of other games, which pay in gems. There are no offers yet,
/// so the shop doesn't show the column.
class ShopOfferWallScrollItem : public ShopScrollItem {
    FIELDS(ShopOfferWallScrollItem, ShopScrollItem)

protected:
    void GetButton_OnClick() override;
};

}
