#include "battle/weapons/kinds/bouncers/BounceExplosion.h"

namespace GameFlow {

COMPONENT(BounceExplosion)

void BounceExplosion::StartMovingAction() {
    Bounce::StartMovingAction();
    bounceCount = 0;
    isTankBouncingAvailable = true;  // Hitting a tank doesn't end the hops.
}

void BounceExplosion::CollisionActivity(const CollisionInfo& collision) {
    Bounce::CollisionActivity(collision);
    IncreaseDecreaseTerrain();
    ExplosionActions();
}

}
