/*
 * Turns towards an enemy on activation, and hits and bursts at any collision.
 */
#include "battle/weapons/kinds/splitters/SplitterBlast.h"

#include "battle/tanks/Tank.h"
#include "battle/weapons/flight/CollisionInfo.h"

namespace GameFlow {

COMPONENT(SplitterBlast)

void SplitterBlast::PhysicActivity() {
    // The target's position is read once, so the flight does not follow a moving tank. With no
    // enemy in range the flight goes on unchanged.
    if (const Tank* enemy = FindNearestEnemy(tankDetectingDistance))
        FlyStraightTo(enemy->GetTransform().GetWorldPosition(), tankAmingVelocity);
}

void SplitterBlast::CollisionActivity(const CollisionInfo& collision) {
    Hit(collision.tank);
    Burst();
}

}
