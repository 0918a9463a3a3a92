/*
 * Fills one slot of the belt with a reward and empties it again. InitSlot shows either the card or
 * the currency part, never both.
 */
#include "ui/chests/RouletteSlot.h"

#include "engine/ui/Rectangle.h"
#include "foundation/LocalizationManager.h"
#include "progress/RouletteManager.h"
#include "ui/chests/UpgradeCard.h"

#include <utility>

namespace GameFlow {

COMPONENT(RouletteSlot)

void RouletteSlot::InitSlot(const RouletteReward& reward) {
    _currentReward = reward;
    const bool isCard = reward.weapon || reward.tank;
    cardState->GetOwner().SetActive(isCard);
    currencyState->SetActive(!isCard);
    scaleAnimation->SetBeginStateImmediately();
    // A reward with both a weapon and a tank is shown as the weapon.
    if (reward.weapon) {
        cardState->Show(*reward.weapon, reward.cardsCount);
    } else if (reward.tank) {
        cardState->Show(*reward.tank, reward.cardsCount);
    } else {
        const RouletteManager& roulette = RouletteManager::Instance();
        currencyIcon->SetDrawing(roulette.GetIcon(reward.type));
        currencyCountLabel->SetText("x " +
                                    LocalizationManager::FormatAmount(roulette.GetAmount(reward.type)));
    }
    // This has to follow Show, which writes the same label without a space: 5 cards would read
    // "x5" there and read "x 5" here.
    if (isCard)
        cardState->cardsCountLabel->SetText("x " + std::to_string(reward.cardsCount));
}

engine::Rectangle& RouletteSlot::GetRectTransform() const {
    return GetOwner().Get<engine::Rectangle>();
}

void RouletteSlot::DeinitSlot() {
    // Only a slot marked as the winner is switched on again, and a second call does nothing.
    if (std::exchange(IsWinnerSlot, false))
        GetOwner().SetActive(true);
}

void RouletteSlot::HideSlot() {
    cardState->GetOwner().SetActive(false);
    currencyState->SetActive(false);
}

}
