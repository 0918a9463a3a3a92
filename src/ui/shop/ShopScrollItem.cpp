#include "ui/shop/ShopScrollItem.h"

#include "ui/framework/buttons/ButtonWithText.h"

namespace GameFlow {

COMPONENT(ShopScrollItem)

void ShopScrollItem::OnCreate() {
    getButton->onClick.Add(this, &ShopScrollItem::GetButton_OnClick);
}

}
