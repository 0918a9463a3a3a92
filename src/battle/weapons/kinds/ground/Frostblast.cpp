#include "battle/weapons/kinds/ground/Frostblast.h"

namespace GameFlow {

COMPONENT(Frostblast)

void Frostblast::WeaponLevelActivity() {
    BlizzardEmpty::WeaponLevelActivity();
    terrainDestroyRadius = ForLevel(firstLevelTerrainDestroyRadius, secondLevelTerrainDestroyRadius,
                                    fourthLevelTerrainDestroyRadius);
}

// The ice lies in the crater, not above it.
void Frostblast::CollisionActivity(const CollisionInfo& collision) {
    IncreaseDecreaseTerrain();
    BlizzardEmpty::CollisionActivity(collision);
    LayOnTerrainAside(ForLevel(firstLevelAdditionalEffectCount, secondLevelAdditionalEffectCount,
                               fourthLevelAdditionalEffectCount),
                      distanceeBetweenAdditionalEffect);
}

}
