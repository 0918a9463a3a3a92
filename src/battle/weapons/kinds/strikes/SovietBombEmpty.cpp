/*
 * Clears mustNotCameraFollow for the projectile with DivideNumber 1, and leaves the flag of the
 * others as it was.
 */
#include "battle/weapons/kinds/strikes/SovietBombEmpty.h"

namespace GameFlow {

COMPONENT(SovietBombEmpty)

void SovietBombEmpty::StartMovingAction() {
    WeaponGeneralCollision::StartMovingAction();
    mustNotCameraFollow &= DivideNumber != 1;
}

}
