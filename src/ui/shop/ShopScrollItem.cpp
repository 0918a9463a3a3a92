/*
 * Connects the item's button to a virtual handler and makes the chest icon hop at intervals while
 * HasChest is true.
 */
#include "ui/shop/ShopScrollItem.h"

#include "foundation/windows/buttons/ButtonWithText.h"

namespace GameFlow {

COMPONENT(ShopScrollItem)

void ShopScrollItem::OnCreate() {
    getButton->onClick.Add(this, &ShopScrollItem::GetButton_OnClick);
}

void ShopScrollItem::OnStart() {
    Run(Hop());
}

Task<> ShopScrollItem::Hop() {
    // The first wait is a quarter of hopPause, 0.75 seconds at the default of 3. A round skipped
    // by continue still sets the full pause, and HasChest is asked anew each time.
    for (float pause = hopPause / 4; true; pause = hopPause) {
        co_await Seconds(pause);
        if (!HasChest())
            continue;
        chestIcon->GetSkeleton().Play("idle_jump");
        chestIcon->GetSkeleton().Queue("idle", {.loop = true});
    }
}

}
