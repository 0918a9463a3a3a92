/*
 * Hits the tank it collides with but does not end itself there; AtomShot destroys its moons after
 * the explosion.
 */
#include "battle/weapons/kinds/grenades/AtomShotEmpty.h"

#include "battle/tanks/Tank.h"
#include "battle/weapons/flight/CollisionInfo.h"

namespace GameFlow {

COMPONENT(AtomShotEmpty)

void AtomShotEmpty::CollisionActivity(const CollisionInfo& collision) {
    WeaponGeneral::CollisionActivity(collision);
    Hit(collision.tank);
}

}
