/*
 * Throws itself back with damped speed while it can bounce, and otherwise bursts and shows the
 * whole ground.
 */
#include "battle/weapons/kinds/strikes/Armagedon.h"

namespace GameFlow {

COMPONENT(Armagedon)

void Armagedon::BounceActivity() {
    if (CanBounce())
        Leave(GetStartVelocityAngle() - 180, GetVelocity() * bounceDamping * bounceDamping);
    // Asked again instead of using else: if Leave changes the answer, the burst follows in the
    // same call.
    if (!CanBounce())
        BurstFireActivity();
}

void Armagedon::BurstFireActivity() {
    Bounce::BurstFireActivity();
    ShowWholeGround();
}

}
