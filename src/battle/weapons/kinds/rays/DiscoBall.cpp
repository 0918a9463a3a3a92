/*
 * Divides when its physic action comes, then destroys itself after destroyDelay seconds.
 */
#include "battle/weapons/kinds/rays/DiscoBall.h"

namespace GameFlow {

COMPONENT(DiscoBall)

void DiscoBall::PhysicActivity() {
    WeaponGeneral::PhysicActivity();
    DivideExplosionActivity();
    ClearTrail();
    Later(destroyDelay, [this] { SetNeedDestroy(); });
}

}
