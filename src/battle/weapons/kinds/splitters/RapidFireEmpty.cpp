/*
 * Shakes the camera as the projectile starts, not when it hits.
 */
#include "battle/weapons/kinds/splitters/RapidFireEmpty.h"

namespace GameFlow {

COMPONENT(RapidFireEmpty)

void RapidFireEmpty::StartMovingAction() {
    WeaponGeneralCollision::StartMovingAction();
    ShakeCamera();
}

}
