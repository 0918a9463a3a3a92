/*
 * Ends a column of fire: terrain first, then the explosion, then burning ground.
 */
#include "battle/weapons/kinds/underground/FlamePillarEmpty.h"

namespace GameFlow {

COMPONENT(FlamePillarEmpty)

void FlamePillarEmpty::DestroyTerrainActivity() {
    IncreaseDecreaseTerrain();
    ExplosionActions();
    LayOnTerrain(GetPosition());
    SetNeedDestroy();
}

}
