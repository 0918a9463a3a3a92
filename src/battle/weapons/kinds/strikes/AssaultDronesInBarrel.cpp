/*
 * Ties this weapon to the barrel of the drone in ParentAssaultDrone, and tells that drone when the
 * division is over. The drone sets the pointer when it emits the weapon.
 */
#include "battle/weapons/kinds/strikes/AssaultDronesInBarrel.h"

#include "battle/weapons/kinds/strikes/AssaultDronesFirstDevide.h"

namespace GameFlow {

COMPONENT(AssaultDronesInBarrel)

void AssaultDronesInBarrel::UpdateWeapon(float deltaTime) {
    // The barrel's position and angle are taken over before the base class's update, so that the
    // update works with the current ones. Without a drone or a barrel, only the base class acts.
    if (ParentAssaultDrone && ParentAssaultDrone->barrel) {
        const Transform& barrel = ParentAssaultDrone->barrel->transform;
        SetPosition(barrel.GetWorldPosition());
        SetWeaponAngle(barrel.GetWorldRotation());
    }
    WeaponGeneral::UpdateWeapon(deltaTime);
}

void AssaultDronesInBarrel::AfterDivideAction() {
    if (ParentAssaultDrone)
        ParentAssaultDrone->WeaponInBarrelOnDivideFinish();
}

}
