/*
 * Explodes, picks one enemy and hands it to the stones as they are sent out.
 */
#include "battle/weapons/kinds/splitters/StoneBlast.h"

#include "battle/tanks/Tank.h"
#include "battle/weapons/kinds/splitters/StoneBlastEmpty.h"

namespace GameFlow {

COMPONENT(StoneBlast)

void StoneBlast::DivideExplosionActivity() {
    ExplosionActions();
    // Must come before the split, since ChildEmitAction copies the target into the stones. If it
    // is null, they fly back.
    _aimTank = FindNearestEnemy(tankDetectDistance);
    WeaponGeneral::DivideExplosionActivity();
}

void StoneBlast::ChildEmitAction(WeaponGeneral& child) {
    if (auto* stone = dynamic_cast<StoneBlastEmpty*>(&child))
        stone->Aim = _aimTank;
}

}
