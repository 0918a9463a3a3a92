#include "battle/weapons/kinds/ground/Napalm.h"

#include "battle/tanks/Tank.h"
#include "battle/terrain/CollisionInfo.h"

namespace GameFlow {

COMPONENT(Napalm)

void Napalm::CollisionActivity(const CollisionInfo& collision) {
    WeaponGeneral::CollisionActivity(collision);
    ExplosionActions();
    Hit(collision.tank);
    LeaveDecal();
    LayOnTerrain();
    LayOnTerrainAside(additionalEffectCount, distanceBetweenAdditionalEffect);
    PlayEffect(WeaponEffectType::OnHit);
    SetNeedDestroy();
}

}
