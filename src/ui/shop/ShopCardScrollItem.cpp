/*
 * Sells one offer of cards for a tank or a weapon and shows its back once sold. Init() copies the
 * offer, fills in the card and price, and sets the visible parts from the card state. A successful
 * purchase changes the state in that copy and runs the same update again. Changes of coins or gems
 * only refresh the look of the button.
 */
#include "ui/shop/ShopCardScrollItem.h"

#include "engine/ui/Button.h"
#include "foundation/CustomDebug.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/JsonConvert.h"
#include "foundation/LocalizationManager.h"
#include "foundation/windows/buttons/NormalButton.h"
#include "progress/CardsManager.h"
#include "progress/ContentManager.h"
#include "progress/ProgressManager.h"
#include "ui/chests/UpgradeCard.h"

namespace GameFlow {

COMPONENT(ShopCardScrollItem)

void ShopCardScrollItem::OnCreate() {
    buttonBuy->OnClickButton.Add(this, &ShopCardScrollItem::GetButton_OnClick);
    ProgressManager::CoinsUpdate.Add(
        this, [this](bool) { RefreshPrice(); });
    ProgressManager::GemsUpdate.Add(this, [this](bool) { RefreshPrice(); });
}

void ShopCardScrollItem::Init(const UpgradeCardInfo& info, float angle) {
    EnsureCreated();
    _currentInfo = info;
    stand->transform.SetRotation(angle);
    try {
        InitItemValues();
        ChangeState();
        // An error in one offer of cards must not stop the sale of the others.
    } catch (const std::exception& error) {
        CustomDebug::LogError("[Cards error] for current info " + JsonConvert::SerializeObject(info) + " " +
                              error.what());
    }
}

void ShopCardScrollItem::TurnOver(float delay) {
    // A tween that still runs would go on changing the scale, so it is stopped before the width is
    // set to 0. The height stays 1, so the card seems to open from its edge.
    Tweens::Kill(*stand);
    stand->transform.SetScale({0, 1, 1});
    Tween(*stand).Wait(Duration(delay)).Scale(1, 0.25s).Ease(OutBack);
}

void ShopCardScrollItem::InitItemValues() {
    const CardsManager& cards = CardsManager::Instance();
    const ContentManager& content = ContentManager::Instance();
    // The count is looked up by upgradeType, while the picture below needs the tank or weapon
    // type.
    const int count = cards.GetCardsCount(_currentInfo.upgradeType);
    if (_currentInfo.IsTank())
        card->Show(*content.GetTankByType(_currentInfo.tankType), count);
    else
        card->Show(*content.GetWeaponByType(_currentInfo.weaponType), count);
    textPrice->SetText(LocalizationManager::FormatAmount(cards.GetPrice(_currentInfo)));
}

void ShopCardScrollItem::ChangeState() {
    const bool isSold = _currentInfo.cardState == CardState::Claimed;
    const bool isForCoins = _currentInfo.cardState == CardState::ByCoins;
    panelCoin->SetActive(isForCoins);
    panelGem->SetActive(!isForCoins);
    buttonBuy->GetOwner().SetActive(!isSold);
    RefreshPrice();
    card->GetOwner().SetActive(!isSold);
    back->GetOwner().SetActive(isSold);
    panelCompeted->SetActive(isSold);
    // This runs for every update with a sold card, so Init() with an offer that was already
    // claimed sends the event too.
    if (isSold)
        EventsDispatcher::Instance().CallCardClaimedEvent();
}

void ShopCardScrollItem::RefreshPrice() const {
    const ProgressManager& progress = ProgressManager::Instance();
    const bool isForCoins = _currentInfo.cardState == CardState::ByCoins;
    // An exact amount is enough: 100 coins buy a card for 100. If the player has too little,
    // expensiveLook takes precedence over the look of the currency.
    const bool isAffordable =
        (isForCoins ? progress.Coins : progress.Gems) >= CardsManager::Instance().GetPrice(_currentInfo);
    buttonBuy->GetOwner().Get<Button>().SetLook(!isAffordable ? expensiveLook
                                                : isForCoins  ? coinLook
                                                              : gemLook);
}

// The timer matters only while the back is visible. With awakeSeconds at 10, the face is awake at
// 9 seconds but not at 10, and it sleeps if no timer is active.
void ShopCardScrollItem::OnFrame() {
    if (!back->IsActive())
        return;
    const CardsManager& cards = CardsManager::Instance();
    const bool isAwake = cards.IsCardsTimerActive() && cards.GetCurrentCardsTimerInSeconds() < awakeSeconds;
    back->SetDrawing(isAwake ? "card-back-awake" : "card-back");
}

void ShopCardScrollItem::GetButton_OnClick() {
    // The state is saved at the click, because Init() may put another offer into _currentInfo
    // before the callback runs. The item itself may be gone by then, so it is held as a reference
    // and tested.
    CardsManager::Instance().TryGetUpgradeCard(
        _currentInfo,
        [item = Ref<ShopCardScrollItem>(this), state = _currentInfo.cardState](CardState) {
            if (!item)
                return;
            if (state == CardState::ByVideo)
                ProgressManager::Instance().IsCompletedFreeCards = true;
            // Only the item's own copy of the offer is marked here, and ChangeState() then swaps
            // the front for the back.
            item->_currentInfo.cardState = CardState::Claimed;
            item->ChangeState();
        });
}

}
