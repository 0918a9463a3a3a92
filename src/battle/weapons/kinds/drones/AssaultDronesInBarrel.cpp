/*
 * Hangs the weapon in the barrel of its drone at the start, and tells the drone when the dividing
 * is over.
 */
#include "battle/weapons/kinds/drones/AssaultDronesInBarrel.h"

#include "battle/weapons/kinds/drones/AssaultDronesFirstDevide.h"

namespace GameFlow {

COMPONENT(AssaultDronesInBarrel)

void AssaultDronesInBarrel::StartMovingAction() {
    WeaponGeneral::StartMovingAction();
    if (!ParentAssaultDrone || !ParentAssaultDrone->barrel)
        return;
    // The parent has to change first, as the zero position below is meant relative to the barrel.
    GetOwner().SetParent(*ParentAssaultDrone->barrel);
    GetTransform().SetPosition({});
    SetWeaponAngle(0);
}

void AssaultDronesInBarrel::AfterDivideAction() {
    if (ParentAssaultDrone)
        ParentAssaultDrone->WeaponInBarrelOnDivideFinish();
}

}
