/*
 * Explodes like a plain mine and then digs the crater, while the mine is still waiting to be
 * pooled.
 */
#include "battle/weapons/base/MineBuffer.h"

#include "battle/terrain/TerrainManager.h"

namespace GameFlow {

COMPONENT(MineBuffer)

void MineBuffer::ExplodeMine() {
    Mine::ExplodeMine();
    TerrainManager::Instance().DecreaseTerrain(GetTransform().GetWorldPosition(), terrainDestroyRadius,
                                               decalType, decalScale, bezierPlatformType);
}

}
