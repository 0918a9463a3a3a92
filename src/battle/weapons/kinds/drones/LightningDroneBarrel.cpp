/*
 * Fits a gun to an arm of a drone: Create() aims the gun's emission to its side and hangs it in
 * the arm, and each emitted piece gets the gun as its parent weapon.
 */
#include "battle/weapons/kinds/drones/LightningDroneBarrel.h"

#include "battle/weapons/base/Emission.h"
#include "battle/weapons/kinds/drones/LightningDrone.h"
#include "battle/weapons/kinds/drones/LightningDroneUpgradeSettings.h"

namespace GameFlow {

COMPONENT(LightningDroneBarrel)

void LightningDroneBarrel::Create(LightningDrone& drone, const DroneGun& gun) {
    Parent = drone;
    const float side = gun.MoveSide == GunMoveSide::Left ? 1 : -1;
    if (Emission* emission = GetEmission()) {
        const auto* levels = GetOwner().Find<LightningDroneUpgradeSettings>();
        // For a level above the count, the emission keeps its own stepAngle, and only the sign
        // below is applied.
        if (levels && drone.GetWeaponLevel() <= levels->GetLevelCount())
            emission->stepAngle = levels->GetSettings(drone.GetWeaponLevel()).StepAngle;
        emission->stepAngle *= side;
        // A left gun gets -90 - 30 = -120, and a right one -90 + 30 = -60.
        emission->angle = START_ANGLE - side * OFFSET_ANGLE;
    }
    GetOwner().SetParent(*gun.GunRoot);
    GetTransform().SetPosition({});
}

void LightningDroneBarrel::ChildEmitAction(WeaponGeneral& child) {
    child.ParentWeapon = this;
}

}
