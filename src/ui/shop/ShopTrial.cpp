/*
 * Prepares the managers, the cards and the currency popup, then opens the shop at the tab set in
 * the field.
 */
#include "ui/shop/ShopTrial.h"

#include "foundation/windows/UiManager.h"
#include "gameflow/GUIScreenManager.h"
#include "progress/CardsManager.h"
#include "ui/menu/currency/CurrenciesPopup.h"

namespace GameFlow {

COMPONENT(ShopTrial)

void ShopTrial::OnStart() {
    GUIScreenManager::Instance();  // Creates the manager that opens the windows with prizes.
    // Comes before the shop opens, because the shop fills its card list from CardsManager.
    CardsManager::Instance().GenerateNewCards();
    UiManager::Instance().Get<CurrenciesPopup>().Show();
    ShopWindow& shop = UiManager::Instance().Get<ShopWindow>();
    if (tab == ShopTabType::Card)
        shop.ShowCardsWindow();
    else
        shop.ShowChestWindow();
}

}
