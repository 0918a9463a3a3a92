#include "battle/weapons/kinds/strikes/Armagedon.h"

namespace GameFlow {

COMPONENT(Armagedon)

void Armagedon::BounceActivity() {
    if (CanBounce())
        Reflect();
    if (!CanBounce() && !IsDisablePhysic)
        BurstFireActivity();
}

void Armagedon::BurstFireActivity() {
    Bounce::BurstFireActivity();
    ShowWholeGround();
}

}
