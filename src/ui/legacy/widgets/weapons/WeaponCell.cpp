/*
 * Shows a weapon or a plain text in a list cell and hands clicks to whoever set ClickCallback.
 * Without a callback a click does nothing.
 */
#include "ui/legacy/widgets/weapons/WeaponCell.h"

#include "battle/weapons/base/WeaponGeneral.h"
#include "foundation/windows/buttons/SimpleButton.h"

namespace GameFlow {

COMPONENT(WeaponCell)

void WeaponCell::OnCreate() {
    chooseButton->onClick.Add(
        this,
        [this] {
            if (ClickCallback)
                ClickCallback(*this);
        });
}

void WeaponCell::Init(const WeaponGeneral& weapon) {
    // Only the address is kept, so the weapon must outlive the cell.
    _currentWeapon = &weapon;
    weaponName->SetText(weapon.GetWeaponName());
    iconSprite->SetDrawing(weapon.GetIconSpriteName());
    _canClick = true;
}

void WeaponCell::SetWeaponNameText(const std::string& text) {
    weaponName->SetText(text);
    const Vec3& place = GetTransform().GetPosition();
    GetTransform().SetPosition({0, place.y, place.z});
    _canClick = true;
}

}
