#include "battle/weapons/kinds/strikes/CloudsWrath.h"

#include "battle/weapons/base/WeaponEffectType.h"

namespace GameFlow {

COMPONENT(CloudsWrath)

// A cloud has no direction. It appears where it will hang.
void CloudsWrath::RotateChild(WeaponGeneral&) {
    PlayEffect(WeaponEffectType::SecondAdditionalEffect, GetPosition() + Vec3{0, spawnOffsetY, 0});
}

}
