/*
 * Looks up the explosion effect when the weapon's level is applied, and plays it at the explosion.
 */
#include "battle/weapons/kinds/shells/Bazooka.h"

namespace GameFlow {

COMPONENT(Bazooka)

void Bazooka::WeaponLevelActivity() {
    WeaponGeneralCollision::WeaponLevelActivity();
    _effectType = AtLevel(levelSettings).explosionEffect;
}

void Bazooka::ExplosionActions() {
    Explode();
    PlayEffect(_effectType);
}

}
