#include "battle/weapons/kinds/bouncers/Unicorn.h"

#include "battle/terrain/TerrainManager.h"

namespace GameFlow {

COMPONENT(Unicorn)

void Unicorn::CollisionActivity(const CollisionInfo& collision) {
    ExplosionActions();
    TerrainManager::Instance().DecreaseTerrain(GetCollidePosition(), terrainDestroyRadius, decalType,
                                               GetDecalScale(), bezierCraterType, craterDepth, true);
    Bounce::CollisionActivity(collision);
}

}
