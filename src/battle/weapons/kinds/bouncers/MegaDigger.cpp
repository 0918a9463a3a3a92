/*
 * Sends the projectile straight up again from its own hole until the bounces that its level allows
 * are used up.
 */
#include "battle/weapons/kinds/bouncers/MegaDigger.h"

namespace GameFlow {

COMPONENT(MegaDigger)

void MegaDigger::StartMovingAction() {
    BounceExplosion::StartMovingAction();
    // Must follow the base call, which sets bounceCount to 0.
    WeaponLevelActivity();
}

void MegaDigger::WeaponLevelActivity() {
    BounceExplosion::WeaponLevelActivity();
    bounceCount = ForLevel(firstLevelBounceCount, secondLevelBounceCount, fourthLevelBounceCount);
}

// Digs and explodes once more than the base class, so twice at each landing.
void MegaDigger::CollisionActivity(const CollisionInfo& collision) {
    BounceExplosion::CollisionActivity(collision);
    IncreaseDecreaseTerrain();
    ExplosionActions();
}

void MegaDigger::BounceActivity() {
    if (CanBounce()) {
        const bool isFirst = currentBounce == 0;
        // The first hop takes its speed from the ratio. Later ones pass a ratio of 0 and multiply
        // the previous speed by bounceDamping, so here the damping adds up from hop to hop.
        Leave(90, isFirst ? 0 : GetVelocity() * bounceDamping, isFirst ? velocityRatioOnStartBounce : 0);
    }
    if (!CanBounce())
        SetNeedDestroy();
}

}
