/*
 * Reflects the projectile at a landing while it can bounce, and divides it with a blast to the
 * terrain once it can't.
 */
#include "battle/weapons/kinds/bouncers/Shredders.h"

namespace GameFlow {

COMPONENT(Shredders)

void Shredders::BounceActivity() {
    if (CanBounce()) {
        Reflect(GetCollideNormalAngle());
        ShakeCamera();
    }
    // Asked anew after the reflection, so that one landing can both reflect and divide.
    if (!CanBounce())
        DivideExplosionActivity();
}

void Shredders::DivideExplosionActivity() {
    Bounce::DivideExplosionActivity();
    IncreaseDecreaseTerrain();
    ExplosionActions();
}

}
