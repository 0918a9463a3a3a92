/*
 * The explosion and the decal come at once; only the removal waits, which keeps the bolt visible.
 */
#include "battle/weapons/kinds/strikes/LightningRay.h"

namespace GameFlow {

COMPONENT(LightningRay)

void LightningRay::PhysicActivity() {
    WeaponGeneral::PhysicActivity();
    Explode();
    LeaveDecal();
    Later(duration, [this] { SetNeedDestroy(); });
}

}
