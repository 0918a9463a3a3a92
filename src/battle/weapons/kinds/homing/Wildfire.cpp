/*
 * Sends the projectile straight at an enemy chosen around its starting x, or leaves its flight
 * alone if there is none.
 */
#include "battle/weapons/kinds/homing/Wildfire.h"

#include "battle/tanks/Tank.h"

namespace GameFlow {

COMPONENT(Wildfire)

void Wildfire::PhysicActivity() {
    if (const Tank* enemy = ChooseEnemyAround(GetStartPosition().x, radius))
        FlyStraightTo(enemy->GetTransform().GetWorldPosition(), GetVelocity());
}

}
