/*
 * Flies in its arc until PhysicActivity sends it straight at an enemy, and bursts on whatever it
 * hits. The level sets its size and the radius of its crater.
 */
#include "battle/weapons/kinds/homing/Homing.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/weapons/flight/CollisionInfo.h"

namespace GameFlow {

COMPONENT(Homing)

void Homing::WeaponLevelActivity() {
    WeaponGeneralCollision::WeaponLevelActivity();
    const float size = ForLevel(1.0f, secondLevellocalScale, fourthLevellocalScale);
    GetTransform().SetScale({size, size, 1});
    // The first level keeps the radius that the projectile already has.
    terrainDestroyRadius =
        ForLevel(terrainDestroyRadius, secondLevelterrainDestroyRadius, fourthLevelterrainDestroyRadius);
}

// If no enemy is left, the projectile flies on in its arc.
void Homing::PhysicActivity() {
    if (!GetAliveEnemies().empty())
        FlyStraightTo(GetLevel().GetAliveEnemy().GetTransform().GetWorldPosition(), 0, 1);
}

void Homing::CollisionActivity(const CollisionInfo& collision) {
    Hit(collision.tank);
    Burst();
}

}
