/*
 * Drives the large card with its counter and the small cards that fly to a target. Initialize must
 * come before MoveCell, and InitializeCard before MoveCard.
 */
#include "ui/chests/TankNewWeaponCell.h"

#include "ui/chests/UpgradeCard.h"

namespace GameFlow {

COMPONENT(TankNewWeaponCell)

void TankNewWeaponCell::Initialize(const GUITank& tank, const GUIWeapon* weapon, int cardsCount) {
    // The count of 0 leaves the label of the card itself empty, because the number is shown in
    // weaponCountText.
    if (weapon)
        card->Show(*weapon, 0);
    else
        card->Show(tank, 0);
    _currentCardsCount = cardsCount;
    ShowCount();
    tweenCounterScale->SetBeginStateImmediately();
    showAnimation->SetBeginStateImmediately();
    Show();
}

void TankNewWeaponCell::ShowCount() {
    weaponCountText->SetText("x " + std::to_string(_currentCardsCount));
}

void TankNewWeaponCell::MoveCell() {
    moveToStartAnimation->PlayAnimationAsync();
    showAnimation->PlayAnimationAsync();
}

void TankNewWeaponCell::UpdateCounter() {
    // After Initialize with 3 cards, the first call shows "x 2".
    --_currentCardsCount;
    ShowCount();
}

void TankNewWeaponCell::HideCounter() {
    tweenCounterScale->PlayAnimationAsync();
}

void TankNewWeaponCell::InitializeCard(const std::string& icon) {
    weaponIcon->SetDrawing(icon);
    Hide();
}

void TankNewWeaponCell::MoveCard(SceneObject& target) {
    Show();
    moveToTargetAnimation->SetEndPoint(target);
    moveToTargetAnimation->PlayAnimationAsync();
    tweenMainScale->PlayAnimationAsync();
    // The small card stays visible for the length of its flight and then hides itself.
    Run(After(moveToTargetAnimation->AnimationLenght(), [this] { Hide(); }));
}

}
