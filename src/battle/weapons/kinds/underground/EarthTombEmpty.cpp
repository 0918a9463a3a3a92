#include "battle/weapons/kinds/underground/EarthTombEmpty.h"

#include "battle/tanks/Tank.h"
#include "battle/terrain/CollisionInfo.h"
#include "battle/terrain/TerrainManager.h"
#include <cmath>

namespace GameFlow {

COMPONENT(EarthTombEmpty)

void EarthTombEmpty::CollisionActivity(const CollisionInfo& collision) {
    if (IsDisablePhysic)
        return;
    WeaponGeneral::CollisionActivity(collision);
    IsDisablePhysic = true;
    Hit(collision.tank);
    ExplosionActions();
    TerrainManager::Instance().DecreaseTerrain(GetSurfacePosition(GetPosition().x), terrainDestroyRadius,
                                               decalType, GetDecalScale(), bezierCraterType, craterDepth,
                                               true);
    Run(Sink());
}

Task<> EarthTombEmpty::Sink() {
    const Vec3 start = GetPosition();
    const float end = GetSurfacePosition(start.x).y;
    for (float share = 0; share < 1; share += float(Time::Step) / sinkSeconds) {
        SetPosition({start.x, std::lerp(start.y, end, share), start.z});
        co_await Wait(0);
    }
    SetNeedDestroy();
}

}
