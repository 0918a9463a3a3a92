#include "ui/legacy/widgets/weapons/WeaponSlotOld.h"

#include "engine/container/SignalBus.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "legacy/toolkit/GUIControl.h"
#include "progress/GUIWeapon.h"

namespace GameFlow {

COMPONENT(WeaponSlotOld)

void WeaponSlotOld::ShowAfter(float delay) {
    showingControl->HideImmediately();
    showingControl->Show({}, false, delay);
}

void WeaponSlotOld::OnEnable() {
    WeaponSlot::OnEnable();
    weaponSlotButton->onClick.Add(this, &WeaponSlotOld::Tell);
}

void WeaponSlotOld::OnDisable() {
    WeaponSlot::OnDisable();
    weaponSlotButton->onClick.Remove(this, &WeaponSlotOld::Tell);
}

void WeaponSlotOld::Tell() {
    OnWeaponSlotClick(GetCachedWeaponInfo()->type);
}

}
