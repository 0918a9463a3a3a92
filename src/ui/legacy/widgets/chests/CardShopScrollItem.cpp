/*
 * Shows one offer of cards and lets the player take it. Init stores the offer in _currentInfo and
 * Refresh draws it: first the name, picture and price, then the sign that fits its state. A click
 * goes to CardsManager, whose callback brings a new state; this is stored in _currentInfo and
 * drawn by the same Refresh.
 */
#include "ui/legacy/widgets/chests/CardShopScrollItem.h"

#include "engine/core/Json.h"
#include "foundation/CustomDebug.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/tweens/TweenScale.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "progress/CardsManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"

namespace GameFlow {

COMPONENT(CardShopScrollItem)

void CardShopScrollItem::OnCreate() {
    getButton->onClick.Add(this, &CardShopScrollItem::GetButton_OnClick);
}

void CardShopScrollItem::Init(const UpgradeCardInfo& info) {
    _currentInfo = info;
    Refresh();
}

// Shows the cards and their price. If one of the two can't be shown, the other one still is.
void CardShopScrollItem::Refresh() {
    for (const auto fill : {&CardShopScrollItem::InitItemValues, &CardShopScrollItem::ChangeCardState}) {
        // Each step has a try of its own, so an exception ends only that step and is logged with
        // the offer. What the step had set before stays.
        try {
            (this->*fill)();
        } catch (const std::exception& error) {
            CustomDebug::LogErrorFormat("[Cards error] for current info {0} {1}",
                                        {engine::Json::Serialize(_currentInfo), error.what()});
        }
    }
}

void CardShopScrollItem::InitItemValues() {
    const CardsManager& cards = CardsManager::Instance();
    const ContentManager& content = ContentManager::Instance();
    cardNumberTopLabel->SetText(OPEN_PREFIX + std::to_string(cards.GetCardsCount(_currentInfo.upgradeType)));
    const bool isTank = _currentInfo.IsTank();
    // Both sprites are switched on each call, because the item can be given an offer of the other
    // kind later.
    cardTankSprite->GetOwner().SetActive(isTank);
    cardWeaponSprite->GetOwner().SetActive(!isTank);
    if (isTank) {
        const GUITank& tank = *content.GetTankByType(_currentInfo.tankType);
        cardHeaderLabel->SetText(tank.GetTankNameLocalization());
        cardTankSprite->SetDrawing(tank.GetTankSpriteName());
    } else {
        cardHeaderLabel->SetText(
            content.GetWeaponByType(_currentInfo.weaponType)->GetWeaponNameLocalization());
        cardWeaponSprite->SetDrawing(content.GetWeaponSpriteByType(_currentInfo.weaponType));
    }
    getButton->SetEnabled(_currentInfo.cardState != CardState::Claimed);
    // A claimed offer needs no price, since ChangeCardState hides both price objects for it.
    if (_currentInfo.cardState == CardState::Claimed)
        return;
    // Both labels get the same number. ChangeCardState decides which currency is visible.
    for (const auto& label : {coinsLabel, gemsLabel})
        label->SetText(std::to_string(cards.GetPrice(_currentInfo)));
}

// A video offer uses the gem object. A state that matches none of the three lines hides all of
// them.
void CardShopScrollItem::ChangeCardState() {
    const CardState state = _currentInfo.cardState;
    coinsGO->SetActive(state == CardState::ByCoins);
    gemsGO->SetActive(state == CardState::ByGems || state == CardState::ByVideo);
    claimedGO->SetActive(state == CardState::Claimed);
}

// Lets the player buy the cards, or watch a video for them. This item may be destroyed before that is done.
void CardShopScrollItem::GetButton_OnClick() {
    CardsManager::Instance().TryGetUpgradeCard(
        _currentInfo,
        [self = Ref(*this)](CardState state) {
            // The Ref is empty once the item is destroyed. Only the redrawing is skipped then.
            if (self) {
                self->_currentInfo.cardState = state;
                self->Refresh();
            }
            // Stands outside the check, so that listeners are told even if the item is gone.
            EventsDispatcher::Instance().CallCardClaimedEvent();
        });
}

void CardShopScrollItem::Hide() {
    // The tween is optional. Without it the item stays as it is.
    if (tweenScale)
        tweenScale->SetBeginState();
}

}
