/*
 * Draws a weapon or a tank on the same card. Both public Show methods set the picture, background
 * and name colour, then leave the rest to the private one.
 */
#include "ui/chests/UpgradeCard.h"

#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/GUIWeapon.h"

namespace GameFlow {

COMPONENT(UpgradeCard)

void UpgradeCard::Show(const GUIWeapon& weapon, int count) {
    weaponIcon->SetDrawing(ContentManager::Instance().GetWeaponSpriteByType(weapon.type));
    cardBackground->SetDrawing(WeaponBackground);
    nameLabel->color = weapon.labelColor;
    Show(false, weapon.GetWeaponNameLocalization(), count);
}

void UpgradeCard::Show(const GUITank& tank, int count) {
    tankIcon->SetDrawing(tank.GetTankSpriteName());
    cardBackground->SetDrawing(tank.tankBackgroundSpriteName);
    // Resets the colour, or the label would keep that of a weapon shown before.
    nameLabel->color = {};
    Show(true, tank.GetTankNameLocalization(), count);
}

void UpgradeCard::Show(bool isTank, const std::string& name, int count) {
    // Both halves are set each time, so a card can change between weapon and tank.
    weaponIconBackground->SetActive(!isTank);
    weaponIcon->GetOwner().SetActive(!isTank);
    tankIconBackground->SetActive(isTank);
    tankIcon->GetOwner().SetActive(isTank);
    nameLabel->SetText(name);
    SetCount(count);
}

void UpgradeCard::SetCount(int count) {
    // A count of 0 leaves the label empty, and 5 gives "x5".
    cardsCountLabel->SetText(count == 0 ? "" : "x" + std::to_string(count));
}

}
