#include "battle/weapons/kinds/bouncers/BounceExplosion.h"

#include "battle/tanks/Tank.h"
#include "battle/terrain/CollisionInfo.h"

namespace GameFlow {

COMPONENT(BounceExplosion)

void BounceExplosion::CollisionActivity(const CollisionInfo& collision) {
    Hit(collision.tank);
    IncreaseDecreaseTerrain();
    ExplosionActions();
    Bounce::CollisionActivity(collision);
}

}
