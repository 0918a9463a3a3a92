/*
 * Reflects the projectile at a landing while it can bounce, and bursts it when it no longer can or
 * when it hits a tank.
 */
#include "battle/weapons/kinds/bouncers/SillyBalls.h"

#include "battle/weapons/flight/CollisionInfo.h"

namespace GameFlow {

COMPONENT(SillyBalls)

void SillyBalls::HandleCollision(const CollisionInfo& collision) {
    Bounce::HandleCollision(collision);
    // Skipped if the projectile is already marked for destruction, so that it doesn't burst a
    // second time.
    if (collision.tank && !IsNeedDestroy())
        DestroyTerrainActivity();
}

void SillyBalls::BounceActivity() {
    if (CanBounce()) {
        Reflect(GetCollideNormalAngle());
        ShakeCamera();
    }
    if (!CanBounce())
        DestroyTerrainActivity();
}

void SillyBalls::DestroyTerrainActivity() {
    Burst();
}

}
