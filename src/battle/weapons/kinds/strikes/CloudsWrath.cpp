#include "battle/weapons/kinds/strikes/CloudsWrath.h"

#include "battle/weapons/base/WeaponEffectType.h"

namespace GameFlow {

COMPONENT(CloudsWrath)

// Unlike other projectiles that a Mark calls, the cloud isn't rotated.
void CloudsWrath::RotateChild(WeaponGeneral&) {
    PlayEffect(WeaponEffectType::SecondAdditionalEffect, GetPosition() + Vec3{0, spawnOffsetY, 0});
}

}
