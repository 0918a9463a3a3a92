/*
 * Adds a decal to the usual collision, after the base class has handled it.
 */
#include "battle/weapons/kinds/shells/Flame.h"

namespace GameFlow {

COMPONENT(Flame)

void Flame::CollisionActivity(const CollisionInfo& collision) {
    WeaponGeneralCollision::CollisionActivity(collision);
    LeaveDecal();
}

}
