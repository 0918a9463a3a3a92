/*
 * Staggers the start of the split by DivideNumber, and after the split sends the projectile on in
 * level flight.
 */
#include "battle/weapons/kinds/splitters/Rain.h"

#include "battle/weapons/base/Emission.h"
#include "battle/weapons/base/WeaponFlyType.h"

namespace GameFlow {

COMPONENT(Rain)

void Rain::StartMovingAction() {
    WeaponGeneralCollision::StartMovingAction();
    if (Emission* emission = GetEmission())
        emission->delayBeforeDivide = delayBeforeDivide * float(DivideNumber);
}

void Rain::DivideExplosionActivity() {
    // Read before the split, so that the projectile keeps the side it was flying to.
    const bool isToLeft = GetVelocityVector().x < 0;
    WeaponGeneralCollision::DivideExplosionActivity();
    IsDisablePhysic = false;
    SetWeaponFlyType(WeaponFlyType::Direct);
    // Both angles are horizontal: -180 points left, and 360 is the same as 0, to the right.
    ChangeMoveParametrs(isToLeft ? -180 : 360, 0, velocityRatioOnActivation);
    ShowWholeGround();
}

}
