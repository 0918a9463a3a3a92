/*
 * Chooses the crater radius by level, then on impact digs the crater, hits the struck tank,
 * explodes and ends the shell.
 */
#include "battle/weapons/kinds/shells/BigShot.h"

#include "battle/tanks/Tank.h"
#include "battle/weapons/base/WeaponDamage.h"
#include "battle/weapons/flight/CollisionInfo.h"

namespace GameFlow {

COMPONENT(BigShot)

void BigShot::WeaponLevelActivity() {
    WeaponGeneral::WeaponLevelActivity();
    terrainDestroyRadius = ForLevel(firstLevelTerrainDestroyRadius, secondLevelTerrainDestroyRadius,
                                    fourthLevelTerrainDestroyRadius);
}

void BigShot::CollisionActivity(const CollisionInfo& collision) {
    WeaponGeneral::CollisionActivity(collision);
    IncreaseDecreaseTerrain();
    Hit(collision.tank);
    ExplosionActions();
    SetNeedDestroy();
}

void BigShot::ExplosionActions() {
    // Damage and effect belong together: if either component is missing, there is neither an
    // explosion nor an effect.
    if (!GetWeaponDamage() || !GetWeaponEffect())
        return;
    Explode();
    PlayEffect(ForLevel(firstLevelExplosionEffect, secondLevelExplosionEffect, fourthLevelExplosionEffect));
}

}
