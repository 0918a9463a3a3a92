#include "battle/weapons/kinds/strikes/CloudsWrath.h"

#include "battle/weapons/base/WeaponEffectType.h"

namespace GameFlow {

COMPONENT(CloudsWrath)

// Doesn't rotate the cloud like other falling projectiles, but shows an effect where the cloud appears.
void CloudsWrath::RotateChild(WeaponGeneral&) {
    PlayEffect(WeaponEffectType::SecondAdditionalEffect, GetPosition() + Vec3{0, spawnOffsetY, 0});
}

}
