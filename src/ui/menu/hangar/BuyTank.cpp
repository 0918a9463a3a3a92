/*
 * Marks one tank as soon as the player can pay for it: on its button while another tank is
 * selected, and with the tutorial effect once it is selected itself. Show and Hide add and remove
 * the listeners, and a purchase completes the tutorial.
 */
#include "ui/menu/hangar/BuyTank.h"

#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"
#include "ui/menu/hangar/HangarPopup.h"
#include "ui/menu/tanks/ScrollViewTanksController.h"

namespace GameFlow {

COMPONENT(BuyTank)

bool BuyTank::IsStepCompleted() const {
    return ProgressManager::Instance().IsPassedTutorialBuyTank;
}

void BuyTank::Show() {
    if (IsStepCompleted())
        return;
    ScrollViewTanksController& tanks = _hangarPopup->TanksScrollView();
    tanks.OnChangeTank.Add(this, &BuyTank::OnSelectedTankChanged);
    ProgressManager::OnTankAdded.Add(this, &BuyTank::OnTankPurchased);
    // HangarPopup selects its default tank before it shows the tutorials, so that change went by
    // before the listener was added.
    if (tanks.GetCurrentSelectTankType() != TankType::None)
        OnSelectedTankChanged(tanks.GetCurrentSelectTankType());
}

void BuyTank::Hide() {
    _hangarPopup->TanksScrollView().OnChangeTank.RemoveAll(this);
    ProgressManager::OnTankAdded.RemoveAll(this);
}

void BuyTank::OnSelectedTankChanged(TankType type) {
    const GUITank* tank = ContentManager::Instance().GetTankByType(tankTypeForBuy);
    if (!CanShow() || !tank || ProgressManager::Instance().Coins < tank->GetPriceInCoins())
        return;
    _hangarPopup->HighlightTankButton(tankTypeForBuy, type != tankTypeForBuy);
    _hangarPopup->SetActiveTutorialVfx(type == tankTypeForBuy);
}

// Any added tank counts, not just tankTypeForBuy. The flag is set before Complete, whose event
// lets waiting tutorials ask IsStepCompleted.
void BuyTank::OnTankPurchased(TankType) {
    ProgressManager::Instance().IsPassedTutorialBuyTank = true;
    Complete();
}

}
