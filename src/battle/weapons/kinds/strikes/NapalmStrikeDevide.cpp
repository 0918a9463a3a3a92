/*
 * Sets the height at which the projectile splits, measured from its start, before the general
 * movement begins.
 */
#include "battle/weapons/kinds/strikes/NapalmStrikeDevide.h"

namespace GameFlow {

COMPONENT(NapalmStrikeDevide)

void NapalmStrikeDevide::StartMovingAction() {
    // With the default values, DivideNumber 1 keeps 1000, and DivideNumber 3 gives 1000 + 20 * 2 =
    // 1040.
    activateHeight += spawnOffsetActivateY * float(DivideNumber - 1);
    SetActivatePosition(GetPosition() - Vec3{0, activateHeight, 0});
    WeaponGeneral::StartMovingAction();
}

}
