#include "battle/weapons/kinds/strikes/CloudsWrath.h"

#include "battle/weapons/base/WeaponEffectType.h"

namespace GameFlow {

COMPONENT(CloudsWrath)

// Shows an effect where the cloud appears. Doesn't rotate the cloud like other falling projectiles.
void CloudsWrath::RotateChild(WeaponGeneral&) {
    PlayEffect(WeaponEffectType::SecondAdditionalEffect, GetPosition() + Vec3{0, spawnOffsetY, 0});
}

}
