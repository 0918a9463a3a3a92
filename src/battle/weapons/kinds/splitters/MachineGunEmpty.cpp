/*
 * Leaves the collision to WeaponGeneralCollision and then adds the camera shake, which hits
 * without a tank do not get.
 */
#include "battle/weapons/kinds/splitters/MachineGunEmpty.h"

#include "battle/weapons/flight/CollisionInfo.h"

namespace GameFlow {

COMPONENT(MachineGunEmpty)

void MachineGunEmpty::CollisionActivity(const CollisionInfo& collision) {
    WeaponGeneralCollision::CollisionActivity(collision);
    if (collision.tank)
        ShakeCamera();
}

}
