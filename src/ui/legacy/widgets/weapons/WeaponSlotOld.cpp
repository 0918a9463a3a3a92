/*
 * Adds a name, a shot count and a delayed appearance to the base weapon slot, and reports clicks
 * through a static event with the weapon's type.
 */
#include "ui/legacy/widgets/weapons/WeaponSlotOld.h"

#include "engine/container/SignalBus.h"
#include "legacy/toolkit/GUIControl.h"
#include "progress/GUIWeapon.h"

namespace GameFlow {

COMPONENT(WeaponSlotOld)

void WeaponSlotOld::Init(WeaponType type, int availableShootsCount, int levelWeapon) {
    WeaponSlot::Init(type, availableShootsCount, levelWeapon);
    // Without weapon info the labels keep their former text.
    if (!GetCachedWeaponInfo())
        return;
    weaponNameLabel->SetText(GetCachedWeaponInfo()->GetWeaponName());
    shootsCountLabel->SetText(SHOOTS_COUNT_PREFIX + std::to_string(availableShootsCount));
}

void WeaponSlotOld::ShowAfter(float delay) {
    // Hidden first, so that the slot stays invisible until the delay is over.
    showingControl->HideImmediately();
    showingControl->Show({}, false, delay);
}

void WeaponSlotOld::OnEnable() {
    WeaponSlot::OnEnable();
    Listen(weaponSlotButton->OnClick, &WeaponSlotOld::Tell);
}

void WeaponSlotOld::Tell(Button&) {
    OnWeaponSlotClick(GetCachedWeaponInfo()->type);
}

}
