#pragma once

#include "ui/shop/ShopScrollItem.h"

namespace GameFlow {

/// A column of the shop that offers gems for trying other games. There are no such offers yet.
class ShopOfferWallScrollItem : public ShopScrollItem {
    FIELDS(ShopOfferWallScrollItem, ShopScrollItem)

protected:
    void GetButton_OnClick() override;
};

}
