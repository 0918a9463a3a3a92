#include "battle/weapons/kinds/strikes/LightningRay.h"

#include "battle/weapons/base/WeaponDamage.h"

namespace GameFlow {

COMPONENT(LightningRay)

void LightningRay::PhysicActivity() {
    WeaponGeneral::PhysicActivity();
    GetWeaponDamage()->Explode();
    LeaveDecal();
    Later(duration, [this] { SetNeedDestroy(); });
}

}
