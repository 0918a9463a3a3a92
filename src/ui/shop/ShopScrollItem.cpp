#include "ui/shop/ShopScrollItem.h"

#include "foundation/windows/buttons/ButtonWithText.h"

namespace GameFlow {

COMPONENT(ShopScrollItem)

void ShopScrollItem::OnCreate() {
    getButton->onClick.Add(this, &ShopScrollItem::GetButton_OnClick);
}

}
