#include "battle/weapons/kinds/shells/Bazooka.h"

#include "battle/weapons/base/WeaponDamage.h"

namespace GameFlow {

COMPONENT(Bazooka)

void Bazooka::WeaponLevelActivity() {
    WeaponGeneralCollision::WeaponLevelActivity();
    _effectType = AtLevel(levelSettings).explosionEffect;
}

void Bazooka::ExplosionActions() {
    GetWeaponDamage()->Explode();
    PlayEffect(_effectType);
}

}
