#include "battle/weapons/kinds/shells/Bazooka.h"

#include "battle/weapons/base/WeaponDamage.h"

namespace GameFlow {

COMPONENT(Bazooka)

void Bazooka::ExplosionActions() {
    GetWeaponDamage()->Explode();
    PlayEffect(levelSettings.empty() ? WeaponEffectType::OnExplosion : AtLevel(levelSettings));
}

}
