#include "battle/weapons/kinds/bouncers/BounceExplosion.h"

namespace GameFlow {

COMPONENT(BounceExplosion)

void BounceExplosion::StartMovingAction() {
    Bounce::StartMovingAction();
    bounceCount = 0;
    isTankBouncingAvailable = true;  // The projectile hops on after it has hit a tank.
}

void BounceExplosion::CollisionActivity(const CollisionInfo& collision) {
    Bounce::CollisionActivity(collision);
    IncreaseDecreaseTerrain();
    ExplosionActions();
}

}
