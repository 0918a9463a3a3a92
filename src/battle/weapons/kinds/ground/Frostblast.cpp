/*
 * Picks effect, crater radius and number of ice patches by level, and uses them when it lands. The
 * first explosion is made here and the second by Napalm's own landing.
 */
#include "battle/weapons/kinds/ground/Frostblast.h"

#include "foundation/kinds/WeaponType.h"

namespace GameFlow {

COMPONENT(Frostblast)

void Frostblast::WeaponLevelActivity() {
    Napalm::WeaponLevelActivity();
    _onExplosionEffect =
        ForLevel(firstLevelExplosionEffect, secondLevelExplosionEffect, fourthLevelExplosionEffect);
    terrainDestroyRadius = ForLevel(firstLevelTerrainDestroyRadius, secondLevelTerrainDestroyRadius,
                                    fourthLevelTerrainDestroyRadius);
    _additionalEffectCount = ForLevel(firstLevelAdditionalEffectCount, secondLevelAdditionalEffectCount,
                                      fourthLevelAdditionalEffectCount);
}

// Digs the crater first, so that the ice lies in it and not above it.
void Frostblast::CollisionActivity(const CollisionInfo& collision) {
    IncreaseDecreaseTerrain();
    ExplosionActions();
    LayOnTerrainAside(_additionalEffectCount, distanceeBetweenAdditionalEffect);
    // Another weapon type that uses this class explodes and leaves patches, but freezes nobody.
    if (weaponType == WeaponType::Frostblast)
        FreezeTanks();
    PlayEffect(_onExplosionEffect);
    // Comes last because Napalm ends its landing with SetNeedDestroy.
    Napalm::CollisionActivity(collision);
}

}
