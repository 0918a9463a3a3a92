/*
 * Rolls like a BuzzSaw, leaves a decal at each collision and divides when its roll ends.
 */
#include "battle/weapons/kinds/rollers/FlameWall.h"

namespace GameFlow {

COMPONENT(FlameWall)

void FlameWall::PhysicActivity() {
    StartRoll(MoveToLeft(), WeaponActionType::Divided);
}

void FlameWall::CollisionActivity(const CollisionInfo& collision) {
    BuzzSaw::CollisionActivity(collision);
    LeaveDecal();
}

}
