#pragma once

#include "ui/legacy/widgets/chests/ChestShopScrollItem.h"

namespace GameFlow {

/// An item in the older shop that offers gems for trying other games.
class OfferWallScrollItem : public ChestShopScrollItem {
    FIELDS(OfferWallScrollItem, ChestShopScrollItem)

protected:
    void GetButton_OnClick() override;
};

}
